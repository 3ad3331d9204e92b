import type { StyleProp, ViewStyle } from 'react-native';
import type { TicketListItem } from '../../../../travel/trips/ticketListItem';
import type { TripStatus } from '../TripStatus';

/** Props of every card in a list, besides its item. */
export interface ListCardProps {
  status: TripStatus;
  /** Opens the dialog for moving an item to this phone. */
  onTransferTicket?: ((item: TicketListItem) => void) | undefined;
  style?: StyleProp<ViewStyle>;
}
