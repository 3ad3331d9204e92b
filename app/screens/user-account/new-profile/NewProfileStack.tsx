import { createStackNavigator } from '@react-navigation/stack';
import { colors } from '../../../components/colors';
import { navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { NewProfileStackRoute } from '../../../core/navigation/routes/NewProfileStackRoute';
import { JoinCanopyScreen } from './JoinCanopyScreen';
import { LinkedProfileWithVippsOnboardingScreen } from './LinkedProfileWithVippsOnboardingScreen';
import { NewProfileFinishScreen } from './NewProfileFinishScreen';
import { NewProfileWithVippsOnboardingScreen } from './NewProfileWithVippsOnboardingScreen';
import { UpdateConsentsScreen } from './UpdateConsentsScreen';
import { UpdatePersonalInformationScreen } from './UpdatePersonalInformationScreen';

const Stack = createStackNavigator();

/** In browsers, the screen would otherwise grow with its content and push the bottom button out of view. */
const cardStyle = { flex: 1, backgroundColor: colors.white };

/** The registration after creating an account or after the first sign-in with Vipps. Each step has its own header. */
export const NewProfileStack = () => (
  <Stack.Navigator screenOptions={() => navigationOptionsWithDefaults({ headerShown: false, cardStyle })}>
    <Stack.Screen name={NewProfileStackRoute.UPDATE_PERSONAL_INFORMATION} component={UpdatePersonalInformationScreen} />
    <Stack.Screen
      name={NewProfileStackRoute.NEW_PROFILE_WITH_VIPPS_ONBOARDING}
      component={NewProfileWithVippsOnboardingScreen}
    />
    <Stack.Screen
      name={NewProfileStackRoute.LINKED_PROFILE_WITH_VIPPS_ONBOARDING}
      component={LinkedProfileWithVippsOnboardingScreen}
    />
    <Stack.Screen name={NewProfileStackRoute.UPDATE_CONSENTS} component={UpdateConsentsScreen} />
    <Stack.Screen name={NewProfileStackRoute.JOIN_CANOPY} component={JoinCanopyScreen} />
    <Stack.Screen name={NewProfileStackRoute.NEW_PROFILE_FINISH} component={NewProfileFinishScreen} />
  </Stack.Navigator>
);
