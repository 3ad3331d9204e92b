import { lazyPart } from '../../components/lazyPart';
import { lazyScreen } from '../../core/navigation/lazyScreen';

export const AppSurvey = lazyPart(async () => (await import('./app-survey/AppSurvey')).AppSurvey);
export const CSATSurvey = lazyPart(async () => (await import('./satisfaction/CSATSurvey')).CSATSurvey);
export const AppSurveyModalStack = lazyScreen(() => import('./app-survey/AppSurveyModalStack'), 'AppSurveyModalStack');
