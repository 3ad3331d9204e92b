export const AppSurveyModalStackRoute = {
  APP_SURVEY_PAGE_1: 'QuestionPage1',
  APP_SURVEY_PAGE_2: 'QuestionPage2',
  APP_SURVEY_PAGE_3: 'QuestionPage3',
  APP_SURVEY_PAGE_4: 'QuestionPage4',
  APP_SURVEY_PAGE_5: 'QuestionPage5',
  APP_SURVEY_PAGE_6: 'QuestionPage6',
  APP_SURVEY_FINISHED: 'AppSurveyFinished',
} as const;

export type AppSurveyModalStackRoute = (typeof AppSurveyModalStackRoute)[keyof typeof AppSurveyModalStackRoute];
