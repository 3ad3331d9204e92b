import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { screenLoader } from '../../../components/screenLoader';
import { DiscountAgreementsStackRoute as Route } from '../../../core/navigation/routes/DiscountAgreementsStackRoute';
import { operatingSystem } from '../../../platform/operatingSystem';
import { ReisOverviewScreen, SkyssDiscountOverviewScreen } from '../rolling/RollingDiscountOverviewScreen';
import { rollingDiscountCardTexts } from '../rolling/rollingDiscountTexts';
import { DiscountAgreementsOverviewScreen } from './DiscountAgreementsOverviewScreen';
import { discountAgreementsTexts } from './discountAgreementsTexts';

const Stack = createStackNavigator();

/** In a browser, `float` would keep stacked headers reachable by keyboard. */
const headerMode = operatingSystem.name === 'web' ? 'screen' : 'float';

export const DiscountAgreementsStack = () => (
  <Stack.Navigator screenOptions={() => navigationOptionsWithDefaults({ headerMode })} screenLayout={screenLoader}>
    <Stack.Screen
      name={Route.DISCOUNT_AGREEMENTS_OVERVIEW_SCREEN}
      component={DiscountAgreementsOverviewScreen}
      options={() => ({ title: discountAgreementsTexts('discount_agreements') })}
    />
    <Stack.Screen
      name={Route.VOVAV_REIS_OVERVIEW}
      component={ReisOverviewScreen}
      options={() => ({ title: rollingDiscountCardTexts.REIS('program_title') })}
    />
    <Stack.Screen
      name={Route.SKYSS_DISCOUNT_OVERVIEW}
      component={SkyssDiscountOverviewScreen}
      options={() => ({ title: rollingDiscountCardTexts.SKYSS('program_title') })}
    />
  </Stack.Navigator>
);
