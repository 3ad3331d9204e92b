import type { Moment } from 'moment-timezone';
import type { OrderToPay } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';

/** What a press of the pay button buys. */
export interface Purchase {
  kind: OrderToPay['kind'];
  /** Where it is valid. Two purchases with the same text are for the same journeys, whatever else differs. */
  stops: string;
  /** When it begins, if that isn't at once. */
  start?: Moment | undefined;
  /** What the traveller was told that it costs, in øre. */
  price: number;
  /** What the screen had searched for, where that can change without leaving it. */
  query?: string | undefined;
  /** Its ticket is to be sent to somebody. */
  isForOthers?: boolean;
  /** Makes a new order and reads it. */
  createOrder: () => Promise<BookingDetails>;
}
