import { Box } from '../../../design-system/Box';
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
  onToggleQrCode: () => void;
  /** The picture can't be drawn. */
  onError: () => void;
}

/** What an inspector sees first: the journey or the time that is left, and the picture of the day. */
export function ValidationContainerForImage({ ticket, ...image }: ValidationContainerForImageProps) {
  const { legs = [] } = ticket;
  return (
    <Box flexGrow={1} gap={2} style={{ paddingHorizontal: 18, paddingBottom: 10 }}>
      <SoldAfterDeparture ticket={ticket} />
      {isSingleTicket(ticket) && legs.length > 0 ? <SwipeableLegs legs={legs} /> : null}
      {isTimeTicket(ticket) ? <ValidUntil ticket={ticket} /> : null}
      <Box flexGrow={2} justifyContent={isTimeTicket(ticket) ? 'flex-start' : 'center'}>
        <ValidationImage ticket={ticket} {...image} />
      </Box>
    </Box>
  );
}
