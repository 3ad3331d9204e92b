import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '../../../components/colors';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { LoopAnimation } from '../../../design-system/base/LoopAnimation';
import { getTicketBackgroundColor } from '../../../travel/trips/getTicketBackgroundColor';
import {
  isContractType,
  isTaxiTripType,
  isTicketType,
  isTripPlaceholder,
  isTripType,
} from '../../../travel/trips/itemKinds';
import type { TransferTicketState } from '../../../travel/trips/move-here/useTransferTicket';
import type { TicketListItem, TripPlaceholder } from '../../../travel/trips/ticketListItem';
import { ZoneContract } from '../../tickets/my-trips/cards/ZoneContract';
import { HomeTicketCard } from './HomeTicketCard';
import { TaxiTicket } from './TaxiTicket';
import { TicketOldType } from './TicketOldType';
import { TicketPlaceholder } from './TicketPlaceholder';
import { SHAKE, useFocusTicketAnimation } from './useFocusTicketAnimation';

interface TicketOrPlaceholderProps {
  ticket: TicketListItem;
  /** The placeholder that its ticket has just replaced. */
  currentPlaceholder: TripPlaceholder | null;
  /** Whether this is the current page. */
  isVisible: boolean;
  transferTicket: TransferTicketState;
  onTransferTicket: (ticket: TicketListItem) => void;
  style: StyleProp<ViewStyle>;
}

/** One page of the carousel. Grey if the ticket can't be used on this phone now. */
export function TicketOrPlaceholder({
  ticket,
  currentPlaceholder,
  transferTicket,
  style,
  ...card
}: TicketOrPlaceholderProps) {
  useRerenderEvery(30_000);
  const isShaking = useFocusTicketAnimation(currentPlaceholder, ticket, transferTicket);
  if (isTripPlaceholder(ticket)) return <TicketPlaceholder style={style} />;
  const cardStyle = [style, { backgroundColor: getTicketBackgroundColor(ticket, colors.blueGrey10) }];
  return (
    <LoopAnimation {...SHAKE} isLooping={false} isPlaying={isShaking}>
      <FallbackBoundary value={ticket} fallback={null}>
        {isTripType(ticket) ? <HomeTicketCard {...card} ticket={ticket} style={cardStyle} /> : null}
        {isContractType(ticket) ? <ZoneContract contract={ticket} style={cardStyle} /> : null}
        {isTaxiTripType(ticket) ? <TaxiTicket trip={ticket} style={cardStyle} /> : null}
        {isTicketType(ticket) ? <TicketOldType {...card} ticket={ticket} style={cardStyle} /> : null}
      </FallbackBoundary>
    </LoopAnimation>
  );
}
