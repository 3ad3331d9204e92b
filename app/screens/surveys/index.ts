import { lazyScreen } from '../../core/navigation/lazyScreen';

export { AppSurvey } from './app-survey/AppSurvey';
export { CSATSurvey } from './satisfaction/CSATSurvey';
export const AppSurveyModalStack = lazyScreen(() => import('./app-survey/AppSurveyModalStack'), 'AppSurveyModalStack');
