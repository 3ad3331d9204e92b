import moment from 'moment-timezone';
import { GreyLine } from '../../../components/layout/GreyLine';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { getDayOrFormattedDate } from '../../../core/formatting/days';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { SeatAndCarriageNumberWithIcons } from '../../../travel/legs/SeatAndCarriageNumberWithIcons';
import { TrainLine } from '../../../travel/legs/TrainLine';
import type { JourneyReservationLeg, LegReservation } from '../../../travel/seat-reservations/seatReservationData';
import { sortByDepartureTime } from '../../../travel/seat-reservations/sortByDepartureTime';
import { reservationOnTicketTexts as text } from './reservationOnTicketTexts';

/** The legs of a journey on which a seat is held. */
export const Reservations = ({ legs }: { legs: JourneyReservationLeg[] }) =>
  [...legs]
    .sort(sortByDepartureTime)
    .map((leg, index) =>
      leg.reservation ? (
        <SeatReservationLeg
          key={leg.departureTime}
          leg={leg}
          reservation={leg.reservation}
          isLastLeg={index === legs.length - 1}
        />
      ) : null,
    );

const getToAndFromStation = ({ departureStationName, arrivalStationName }: JourneyReservationLeg) =>
  `${departureStationName} – ${arrivalStationName}`;

interface SeatReservationLegProps {
  leg: JourneyReservationLeg;
  isLastLeg: boolean;
  reservation: LegReservation;
}

function SeatReservationLeg({ leg, isLastLeg, reservation: { railcarId, seatNumber } }: SeatReservationLegProps) {
  const departure = moment(leg.departureTime);
  const time = getFormattedDate(departure, DateFormat.Time);
  const stations = getToAndFromStation(leg);
  const hint = [
    ...[leg.line.name, stations, time, getDayOrFormattedDate(departure)],
    ...[text('you_have_reserved_seat_number'), seatNumber, text('in_carriage_number'), railcarId],
  ].join(' ');
  return (
    <Box>
      <Box accessible role="group" accessibilityHint={hint} margin={2} gap={1}>
        <Box flexDirection="row" gap={2}>
          <TrainLine
            name={leg.line.name}
            colors={leg.line.colors}
            style={{ flex: 0, flexBasis: 'auto', alignSelf: 'flex-start' }}
          />
          <Box flex={1}>
            <Text variant="sm">{stations}</Text>
            <Text variant="lg" fontWeight="bold">
              {time}
            </Text>
          </Box>
        </Box>
        <SeatAndCarriageNumberWithIcons
          carNumber={railcarId}
          seatNumbers={[seatNumber]}
          horizontalAlignment="flex-start"
        />
      </Box>
      {isLastLeg ? null : <GreyLine />}
    </Box>
  );
}
