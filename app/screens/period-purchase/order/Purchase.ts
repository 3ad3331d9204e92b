import type { OrderToPay } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';

/** What a press of the pay button buys. */
export interface Purchase {
  kind: OrderToPay['kind'];
  /** Where it is valid. Two purchases with the same text are for the same journeys, whatever else differs. */
  stops: string;
  /** What the traveller was told that it costs, in øre. */
  price: number;
  /** Its ticket is to be sent to somebody. */
  isForOthers?: boolean;
  /** Makes a new order and reads it. */
  createOrder: () => Promise<BookingDetails>;
}
