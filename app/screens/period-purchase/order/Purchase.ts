import type { Moment } from 'moment-timezone';
import type { OrderToPay } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';

/** Everything that identifies the ticket being bought when the pay button is pressed. */
export interface Purchase {
  kind: OrderToPay['kind'];
  /** Identifies the ticket by its area, duration and travellers. */
  ticket: string;
  /** Left out if the ticket starts at once. */
  start?: Moment | undefined;
  /** Whether the ticket will be sent to somebody else. */
  isForOthers?: boolean;
  /** The price on the screen, in øre. */
  price: number;
  /** Makes a new order and reads it. */
  createOrder: () => Promise<BookingDetails>;
}

const getLaterStart = ({ start }: Purchase): string | undefined => (start?.isAfter() ? start.toISOString() : undefined);

/** Whether both purchases are for the same ticket. The price may differ. */
export const isForSameTicket = (one: Purchase, other: Purchase): boolean =>
  one.kind === other.kind &&
  one.ticket === other.ticket &&
  getLaterStart(one) === getLaterStart(other) &&
  Boolean(one.isForOthers) === Boolean(other.isForOthers);
