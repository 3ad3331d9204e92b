import type { StyleProp, ViewStyle } from 'react-native';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { LoopAnimation } from '../../../design-system/base/LoopAnimation';
import { SHAKE, useFocusTicketAnimation } from '../../../travel/trips/after-purchase/useFocusTicketAnimation';
import {
  isContractType,
  isTaxiTripType,
  isTicketType,
  isTripPlaceholder,
  isTripType,
} from '../../../travel/trips/itemKinds';
import type { TransferTicketState } from '../../../travel/trips/move-here/useTransferTicket';
import type { TicketListItem, TripPlaceholder } from '../../../travel/trips/ticketListItem';
import { ContractCard, TaxiTicket } from './OtherTickets';
import { Ticket } from './Ticket';
import { TicketOldType } from './TicketOldType';
import { TicketPlaceholder } from './TicketPlaceholder';

interface TicketOrPlaceholderProps {
  ticket: TicketListItem;
  /** The one that has just made place for its ticket. */
  currentPlaceholder: TripPlaceholder | null;
  /** Whether it is the page in focus. */
  isVisible: boolean;
  transferTicket: TransferTicketState;
  onTransferTicket: (ticket: TicketListItem) => void;
  style: StyleProp<ViewStyle>;
}

/** One page of the carousel. */
export function TicketOrPlaceholder({
  ticket,
  currentPlaceholder,
  transferTicket,
  style,
  ...card
}: TicketOrPlaceholderProps) {
  const isShaking = useFocusTicketAnimation(currentPlaceholder, ticket, transferTicket);
  if (isTripPlaceholder(ticket)) return <TicketPlaceholder style={style} />;
  return (
    <LoopAnimation {...SHAKE} isLooping={false} isPlaying={isShaking}>
      <FallbackBoundary value={ticket} fallback={null}>
        {isTripType(ticket) ? <Ticket {...card} ticket={ticket} style={style} /> : null}
        {isContractType(ticket) ? <ContractCard contract={ticket} style={style} /> : null}
        {isTaxiTripType(ticket) ? <TaxiTicket trip={ticket} style={style} /> : null}
        {isTicketType(ticket) ? <TicketOldType {...card} ticket={ticket} style={style} /> : null}
      </FallbackBoundary>
    </LoopAnimation>
  );
}
