import { createStackNavigator } from '@react-navigation/stack';
import { useEndOnSignOut } from '../../components/dialogs/useEndOnSignOut';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { SeatReservationStackRoute as Route } from '../../core/navigation/routes/SeatReservationStackRoute';
import { SpotReservationReceiptScreen } from './bus-spot/receipt/SpotReservationReceiptScreen';
import { SeatReservationDeparturesScreen } from './departures/SeatReservationDeparturesScreen';
import { SeatChooserScreen } from './seat-chooser/SeatChooserScreen';
import { seatReservationTexts } from './seatReservationTexts';

const Stack = createStackNavigator();

/** Seats on trains and spots on buses, for holders of season tickets. */
export function SeatReservationStack() {
  useEndOnSignOut(() => seatReservationTexts('log_in_again'));
  return (
    <Stack.Navigator
      screenOptions={() => navigationOptionsWithDefaults({ headerShown: false })}
      screenLayout={screenLoader}
    >
      <Stack.Screen name={Route.SEAT_RESERVATION_DEPARTURES} component={SeatReservationDeparturesScreen} />
      <Stack.Screen name={Route.SEAT_CHOOSER_SCREEN} component={SeatChooserScreen} />
      <Stack.Screen name={Route.SPOT_RESERVATION_RECEIPT} component={SpotReservationReceiptScreen} />
    </Stack.Navigator>
  );
}
