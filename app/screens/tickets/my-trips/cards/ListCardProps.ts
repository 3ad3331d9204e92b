import type { StyleProp, ViewStyle } from 'react-native';
import type { TicketListItem } from '../../../../travel/trips/ticketListItem';
import type { TripStatus } from '../TripStatus';

/** What every card of a list gets beside its item. */
export interface ListCardProps {
  status: TripStatus;
  /** Opens the dialog that brings an item to this phone. */
  onTransferTicket?: ((item: TicketListItem) => void) | undefined;
  style?: StyleProp<ViewStyle>;
}
