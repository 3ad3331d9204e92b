import moment from 'moment-timezone';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { Text } from '../../../../design-system/Text';
import { LegMode } from '../../../../travel/legs/LegMode';
import { SeatAndCarriageNumberWithIcons } from '../../../../travel/legs/SeatAndCarriageNumberWithIcons';
import { getFromAndToText } from '../../../../travel/places/getFromAndToText';
import type { LegWithSeatReservation } from '../../../../travel/seat-reservations/itineraryWithReservations';
import { ticketTexts } from '../../../../travel/trips/ticketTexts';
import { seatCancellationTexts } from '../../seatCancellationTexts';
import { seatReservationTexts as text } from '../../seatReservationTexts';
import { departureItemTexts } from '../departureItemTexts';
import { DEPARTURE_TIME_FORMAT } from './reservableDeparture';

const getTextualSeatRepresentationForUnbookableLeg = ({ transportType }: LegWithSeatReservation): string =>
  departureItemTexts(transportType === LegMode.WALK ? 'walking_leg' : 'free_seating');

function getSpokenSeat(leg: LegWithSeatReservation): string {
  const { reservation, bookable } = leg;
  if (reservation) {
    const seat = ticketTexts('seat').toLowerCase();
    const words = [
      departureItemTexts('carriage'),
      departureItemTexts('number'),
      reservation.railcarId,
      seat,
      departureItemTexts('number'),
      reservation.seatNumber,
    ];
    return `${departureItemTexts('your_seat_is')}: ${words.join(' ')}`;
  }
  return bookable
    ? departureItemTexts('you_have_not_booked_a_seat')
    : getTextualSeatRepresentationForUnbookableLeg(leg);
}

const speakWay = (from: string, to: string) => `${from} ${text('to').toLowerCase()} ${to}`;

export const getAccessibilityLabelForLeg = (leg: LegWithSeatReservation): string =>
  `${text('from')} ${speakWay(leg.from, leg.to)}. ${getSpokenSeat(leg)}`;

interface SeatBookingLegProps {
  leg: LegWithSeatReservation;
  /** If true, the stations needn't be repeated. */
  isOnlyLeg: boolean;
  onReserveSeat: () => void;
  /** Absent when the seat can't be cancelled here. */
  onCancelReservation: (() => void) | undefined;
}

/** The seat on one leg, with the button that reserves or cancels it beside it. */
export function SeatBookingLeg({ leg, isOnlyLeg, onReserveSeat, onCancelReservation }: SeatBookingLegProps) {
  const { bookable, reservation, trainJourney } = leg;
  const { departureStation, arrivalStation } = trainJourney ?? {};
  const way = speakWay(departureStation?.name ?? leg.from, arrivalStation?.name ?? leg.to);
  const time = moment(leg.departureScheduled).format(DEPARTURE_TIME_FORMAT);
  const reserveLabel = `${text('reserve_seat')} ${text('from').toLowerCase()} ${way}, ${time}`;
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={1}>
      {bookable && trainJourney && !reservation ? (
        <Button variant="secondary" size="lg" accessibilityLabel={reserveLabel} onPress={onReserveSeat}>
          {text('reserve_seat')}
        </Button>
      ) : null}
      {onCancelReservation ? (
        <Button
          variant="tertiary"
          size="lg"
          accessibilityLabel={seatCancellationTexts('cancel_reservation_accessibility_label_for_single_leg')}
          onPress={onCancelReservation}
        >
          {seatCancellationTexts('cancel_reservation')}
        </Button>
      ) : null}
      <Box
        accessible
        role="group"
        accessibilityLabel={getAccessibilityLabelForLeg(leg)}
        flexGrow={1}
        minHeight={24}
        alignItems="flex-end"
      >
        {isOnlyLeg ? null : (
          <Text variant="sm" fontWeight="bold">
            {getFromAndToText({ from: leg.from, to: leg.to })}
          </Text>
        )}
        {bookable || reservation ? (
          <SeatAndCarriageNumberWithIcons
            carNumber={reservation?.railcarId}
            seatNumbers={reservation ? [reservation.seatNumber] : []}
          />
        ) : (
          <Text variant="sm" color="dimGrey">
            {getTextualSeatRepresentationForUnbookableLeg(leg)}
          </Text>
        )}
      </Box>
    </Box>
  );
}
