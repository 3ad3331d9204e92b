import type { Moment } from 'moment-timezone';
import type { OrderToPay } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';

/** What a press of the pay button buys, with all that makes it this ticket and no other. */
export interface Purchase {
  kind: OrderToPay['kind'];
  /** Where it is valid, for how long and for whom. */
  ticket: string;
  /** When it begins, if that isn't at once. */
  start?: Moment | undefined;
  /** Its ticket is to be sent to somebody. */
  isForOthers?: boolean;
  /** What the traveller was told that it costs, in øre. */
  price: number;
  /** Makes a new order and reads it. */
  createOrder: () => Promise<BookingDetails>;
}

const getLaterStart = ({ start }: Purchase): string | undefined => (start?.isAfter() ? start.toISOString() : undefined);

/** Whatever is known of one holds for the other, too; of any other ticket it says nothing. */
export const isForSameTicket = (one: Purchase, other: Purchase): boolean =>
  one.kind === other.kind &&
  one.ticket === other.ticket &&
  getLaterStart(one) === getLaterStart(other) &&
  Boolean(one.isForOthers) === Boolean(other.isForOthers);
