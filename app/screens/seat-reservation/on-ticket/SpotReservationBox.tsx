import type { ReactElement } from 'react';
import { alertIfLoginEnded } from '../../../components/dialogs/alertIfLoginEnded';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { SeatReservationStackRoute } from '../../../core/navigation/routes/SeatReservationStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import type { Trip } from '../../../travel/trips/trip';
import { seatReservationTexts } from '../seatReservationTexts';
import { ReservationBox } from './ReservationBox';
import { reservationOnTicketTexts as text } from './reservationOnTicketTexts';

interface SpotReservationBoxProps {
  trip: Trip;
  navigation: Navigation;
  /** Shown next to the text. */
  infoComponent: ReactElement;
}

const doNothing = async () => {};

/** Tells that this bus requires a reservation, with a button to make one. The spot becomes a ticket of its own. */
export function SpotReservationBox({ trip, navigation, infoComponent }: SpotReservationBoxProps) {
  const open = () => {
    if (alertIfLoginEnded(seatReservationTexts('log_in_again'))) return;
    navigation.navigate(MainAppRoute.SEAT_RESERVATION_STACK, {
      screen: SeatReservationStackRoute.SEAT_RESERVATION_DEPARTURES,
      params: { trip, updateReservationData: doNothing, onCancelReservation: doNothing },
    });
  };
  return (
    <ReservationBox title={text('spot_reservation_title')}>
      <Box flexDirection="row" alignItems="center" justifyContent="center" gap={1}>
        <Text variant="sm" textAlign="center" flexShrink={1}>
          {text('spot_reservation_subheader')}
        </Text>
        {infoComponent}
      </Box>
      <Button variant="secondary" size="lg" onPress={open}>
        {text('navigate_to_reserve_spot_button')}
      </Button>
    </ReservationBox>
  );
}
