import type { ReactElement } from 'react';
import { isSuccess } from '../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { getReservationInfo } from '../../../travel/seat-reservations/seatReservationApi';
import type { JourneyReservation } from '../../../travel/seat-reservations/seatReservationData';
import { seatReservationTexts as text } from '../seatReservationTexts';
import { ReservationBox } from './ReservationBox';
import { reservationOnTicketTexts } from './reservationOnTicketTexts';

interface InformationCardContainerProps {
  infoComponent: ReactElement;
  appDeprecated: boolean;
  appDeprecatedMessage: string;
  /** Undefined while the reservations are unknown. */
  reservationStatusToday: JourneyReservation[] | undefined;
  navigateToSeatDepartures: () => void;
}

export function InformationCardContainer(props: InformationCardContainerProps) {
  const [information] = useScreenData(getReservationInfo);
  const maxActiveReservationsPerDay = isSuccess(information)
    ? information.body.rules.maxActiveReservationsPerDay
    : undefined;
  return <InformationCardComponent {...props} maxActiveReservationsPerDay={maxActiveReservationsPerDay} />;
}

/** Shows how many of today's journeys have a seat, with a button to reserve more, or that the app is too old. */
export function InformationCardComponent({
  infoComponent,
  appDeprecated,
  appDeprecatedMessage,
  reservationStatusToday,
  navigateToSeatDepartures,
  maxActiveReservationsPerDay,
}: InformationCardContainerProps & { maxActiveReservationsPerDay: number | undefined }) {
  if (appDeprecated) {
    return (
      <Box gap={1}>
        <Text variant="md" fontWeight="bold" accessibilityRole="header">
          {text('app_is_deprecated_title')}
        </Text>
        <Text variant="sm">{appDeprecatedMessage || text('app_is_deprecated_default_message')}</Text>
      </Box>
    );
  }
  return (
    <ReservationBox title={text('seat_reservation_header')} infoComponent={infoComponent}>
      {maxActiveReservationsPerDay === undefined || !reservationStatusToday ? null : (
        <Text variant="sm" textAlign="center">
          <Text variant="sm" fontWeight="bold">
            {reservationStatusToday.length}
          </Text>
          {` ${reservationOnTicketTexts('of')} `}
          <Text variant="sm" fontWeight="bold">
            {maxActiveReservationsPerDay}
          </Text>
          {` ${text('seat_reserved_today')}`}
        </Text>
      )}
      <Button variant="secondary" size="lg" onPress={navigateToSeatDepartures}>
        {reservationOnTicketTexts('navigate_to_reserve_seat_button')}
      </Button>
    </ReservationBox>
  );
}
