import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { TrainLine } from '../../../travel/legs/TrainLine';
import type { JourneyReservationLeg } from '../../../travel/seat-reservations/seatReservationData';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isSingleTicket, isTimeTicket } from '../../../travel/trips/olderTicketRules';
import type { ValidationData } from '../../../travel/trips/ValidationData';
import { SoldAfterDeparture } from './SoldAfterDeparture';
import { SwipeableLegs } from './SwipeableLegs';
import { ValidationImage } from './ValidationImage';
import { ValidUntil } from './ValidUntil';

interface ValidationContainerForImageProps {
  ticket: Ticket;
  validationData: ValidationData;
  /** The current reservation of a period ticket's holder. */
  activeSeatReservation: JourneyReservationLeg | undefined;
  onToggleQrCode: () => void;
  /** Called when the picture can't be drawn. */
  onError: () => void;
}

/** The inspector's first view: the journey or the remaining time, and the picture of the day. */
export function ValidationContainerForImage({
  ticket,
  activeSeatReservation,
  ...image
}: ValidationContainerForImageProps) {
  const { legs = [] } = ticket;
  return (
    <Box flexGrow={1} gap={2} style={{ paddingHorizontal: 18, paddingBottom: 10 }}>
      <SoldAfterDeparture ticket={ticket} />
      {isSingleTicket(ticket) && legs.length > 0 ? <SwipeableLegs legs={legs} /> : null}
      {activeSeatReservation ? <SeatInUse leg={activeSeatReservation} /> : null}
      {isTimeTicket(ticket) ? <ValidUntil ticket={ticket} /> : null}
      <Box flexGrow={2} justifyContent={isTimeTicket(ticket) ? 'flex-start' : 'center'}>
        <ValidationImage ticket={ticket} {...image} />
      </Box>
    </Box>
  );
}

const SeatInUse = ({ leg: { line, departureTime } }: { leg: JourneyReservationLeg }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={2} paddingTop={1}>
    <TrainLine name={line.name} colors={line.colors} style={{ flex: 0, flexBasis: 'auto' }} />
    <Text variant="xl-display">{getFormattedDate(moment(departureTime), DateFormat.Time)}</Text>
  </Box>
);
