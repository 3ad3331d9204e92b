import { getFocusedRouteNameFromRoute, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, useEffect } from 'react';
import { useEndOnSignOut } from '../../components/dialogs/useEndOnSignOut';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { TaxiStackRoute as Route } from '../../core/navigation/routes/TaxiStackRoute';
import { TaxiAddressSelectionScreen } from './addresses/map/TaxiAddressSelectionScreen';
import { TaxiConfirmationScreen } from './confirmation/TaxiConfirmationScreen';
import { TaxiOffersScreen } from './offers/TaxiOffersScreen';
import { TaxiOnboardingScreen } from './onboarding/TaxiOnboardingScreen';
import { useTaxiContext } from './order/TaxiContextProvider';
import { TaxiErrorScreen } from './parts/TaxiErrorScreen';
import { TaxiVippsPaymentCancelledScreen } from './payment/TaxiVippsPaymentCancelledScreen';
import { TaxiVippsPaymentErrorScreen } from './payment/TaxiVippsPaymentErrorScreen';
import { TaxiVippsPaymentLoadingScreen } from './payment/TaxiVippsPaymentLoadingScreen';
import { TaxiVippsPaymentSuccessfulScreen } from './payment/TaxiVippsPaymentSuccessfulScreen';
import { useMarkTaxiScreensOpen } from './payment/usePollAbandonedPayment';
import { TaxiSelectionScreen } from './pickup-time/TaxiSelectionScreen';
import { TaxiSummaryScreen } from './summary/TaxiSummaryScreen';
import { taxiTexts } from './taxiTexts';
import { TaxiTrackingScreen } from './tracking/TaxiTrackingScreen';

const Stack = createStackNavigator();

const screens: [route: Route, component: ComponentType][] = [
  [Route.TAXI_SELECTION_SCREEN, TaxiSelectionScreen],
  [Route.TAXI_OFFERS_SCREEN, TaxiOffersScreen],
  [Route.TAXI_CONFIRMATION, TaxiConfirmationScreen],
  [Route.TAXI_TRACKING, TaxiTrackingScreen],
  [Route.TAXI_SUMMARY_SCREEN, TaxiSummaryScreen],
  [Route.TAXI_ONBOARDING, TaxiOnboardingScreen],
  [Route.TAXI_ADDRESS_SELECTION_SCREEN, TaxiAddressSelectionScreen],
  [Route.TAXI_ERROR_SCREEN, TaxiErrorScreen],
];

/** The back gesture is off during a payment. */
const paymentScreens: [route: Route, component: ComponentType][] = [
  [Route.TAXI_VIPPS_PAYMENT_LOADING, TaxiVippsPaymentLoadingScreen],
  [Route.TAXI_VIPPS_PAYMENT_SUCCESS, TaxiVippsPaymentSuccessfulScreen],
  [Route.TAXI_VIPPS_PAYMENT_CANCELLED, TaxiVippsPaymentCancelledScreen],
  [Route.TAXI_VIPPS_PAYMENT_ERROR, TaxiVippsPaymentErrorScreen],
];

/** These also work without a login. Choosing an offer then asks for one. */
const openToEverybody: string[] = [
  Route.TAXI_ONBOARDING,
  Route.TAXI_SELECTION_SCREEN,
  Route.TAXI_ADDRESS_SELECTION_SCREEN,
  Route.TAXI_OFFERS_SCREEN,
];

export function TaxiStack() {
  const route = useRoute();
  useEndOnSignOut(
    () => taxiTexts('log_in_again'),
    () => openToEverybody.includes(getFocusedRouteNameFromRoute(route) ?? Route.TAXI_SELECTION_SCREEN),
  );
  useMarkTaxiScreensOpen();
  const { setMessageToCar } = useTaxiContext();
  // The message was meant for this car.
  useEffect(() => () => setMessageToCar(undefined), [setMessageToCar]);
  return (
    <Stack.Navigator
      initialRouteName={Route.TAXI_SELECTION_SCREEN}
      screenOptions={() => navigationOptionsWithDefaults({ headerShown: false })}
      screenLayout={screenLoader}
    >
      {screens.map(([route, component]) => (
        <Stack.Screen key={route} name={route} component={component} />
      ))}
      {paymentScreens.map(([route, component]) => (
        <Stack.Screen key={route} name={route} component={component} options={{ gestureEnabled: false }} />
      ))}
    </Stack.Navigator>
  );
}
