import { AppSurveyModalStackRoute } from '../../../core/navigation/routes/AppSurveyModalStackRoute';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { numberOfAppSurveyQuestions } from './appSurveyData';
import { appSurveyTexts } from './appSurveyTexts';

const pages = Object.values(AppSurveyModalStackRoute);

export const getAppSurveyNavigationTitle = (pageId: number): string =>
  [appSurveyTexts('title_step'), pageId + 1, appSurveyTexts('title_of'), numberOfAppSurveyQuestions].join(' ');

export const closeAppSurvey = navigationToPreviousStack;

export function nextQuestionNavigation(navigation: Navigation, pageId: number): void {
  const next = pageId + 1;
  const route = pages[next];
  if (next >= numberOfAppSurveyQuestions || !route) closeAppSurvey(navigation);
  else navigation.navigate(route, { pageId: next });
}
