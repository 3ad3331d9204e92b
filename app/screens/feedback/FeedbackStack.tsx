import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { HeaderCloseStackButton } from '../../components/buttons/HeaderCloseStackButton';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { FeedbackStackRoute as Route } from '../../core/navigation/routes/FeedbackStackRoute';
import { HelpAndContactScreen } from '../help';
import { CompletedFeedbackScreen } from './CompletedFeedbackScreen';
import { FeedbackTagsScreen } from './FeedbackTagsScreen';
import { feedbackTexts } from './feedbackTexts';
import { GiveFeedbackScreen } from './GiveFeedbackScreen';
import { WriteFeedbackScreen } from './WriteFeedbackScreen';

const Stack = createStackNavigator();

const withCloseButton: StackNavigationOptions = {
  headerLeft: () => null,
  headerRight: () => <HeaderCloseStackButton />,
};

// biome-ignore lint/suspicious/noExplicitAny: each screen takes the parameters of its own route
const screens: [route: Route, component: ComponentType<any>, options?: StackNavigationOptions][] = [
  [Route.GIVE_FEEDBACK_SCREEN, GiveFeedbackScreen],
  [Route.WRITE_FEEDBACK_SCREEN, WriteFeedbackScreen],
  [Route.HELP_AND_CONTACT, HelpAndContactScreen],
  [Route.COMPLETED_FEEDBACK_SCREEN, CompletedFeedbackScreen, withCloseButton],
  [Route.FEEDBACK_TAGS_SCREEN, FeedbackTagsScreen],
];

/** The steps of giving feedback, from the rating to the text. */
export const FeedbackStack = () => (
  <Stack.Navigator screenOptions={() => navigationOptionsWithDefaults({})} screenLayout={screenLoader}>
    {screens.map(([name, component, options]) => (
      <Stack.Screen
        key={name}
        name={name}
        component={component}
        options={() => ({
          title: feedbackTexts(name === Route.HELP_AND_CONTACT ? 'help_and_contact' : 'give_feedback'),
          ...options,
        })}
      />
    ))}
  </Stack.Navigator>
);
