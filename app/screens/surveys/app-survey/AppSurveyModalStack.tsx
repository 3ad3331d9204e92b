import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { screenLoader } from '../../../components/screenLoader';
import { AppSurveyModalStackRoute as Route } from '../../../core/navigation/routes/AppSurveyModalStackRoute';
import { CheckboxQuestionScreen } from './CheckboxQuestionScreen';
import { FinishedSurveyScreen } from './FinishedSurveyScreen';
import { FreeTextQuestionScreen } from './FreeTextQuestionScreen';
import { RatingQuestionScreen } from './RatingQuestionScreen';
import { StarRatingScreen } from './StarRatingScreen';

const Stack = createStackNavigator();

const screens = [
  [Route.APP_SURVEY_PAGE_1, StarRatingScreen],
  [Route.APP_SURVEY_PAGE_2, CheckboxQuestionScreen],
  [Route.APP_SURVEY_PAGE_3, RatingQuestionScreen],
  [Route.APP_SURVEY_PAGE_4, RatingQuestionScreen],
  [Route.APP_SURVEY_PAGE_5, RatingQuestionScreen],
  [Route.APP_SURVEY_PAGE_6, FreeTextQuestionScreen],
  [Route.APP_SURVEY_FINISHED, FinishedSurveyScreen],
] as const;

export const AppSurveyModalStack = () => (
  <Stack.Navigator
    screenOptions={() => navigationOptionsWithDefaults({ headerShown: false })}
    screenLayout={screenLoader}
  >
    {screens.map(([name, component]) => (
      <Stack.Screen key={name} name={name} component={component} />
    ))}
  </Stack.Navigator>
);
