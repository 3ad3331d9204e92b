import { AppSurveyModalStackRoute } from '../../../core/navigation/routes/AppSurveyModalStackRoute';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { surveyTexts } from '../surveyTexts';
import { numberOfAppSurveyQuestions } from './appSurveyData';

const pages = Object.values(AppSurveyModalStackRoute);

export const getAppSurveyNavigationTitle = (pageId: number): string =>
  [surveyTexts('title_step'), pageId + 1, surveyTexts('title_of'), numberOfAppSurveyQuestions].join(' ');

export const closeAppSurvey = navigationToPreviousStack;

export function nextQuestionNavigation(navigation: Navigation, pageId: number): void {
  const next = pageId + 1;
  const route = pages[next];
  if (next >= numberOfAppSurveyQuestions || !route) closeAppSurvey(navigation);
  else navigation.navigate(route, { pageId: next });
}
