import moment, { type Moment } from 'moment-timezone';
import type { Product } from '../../travel/orders/orderedProduct';
import { OrderSummarySeasonTicket } from '../repeat-purchase/OrderSummarySeasonTicket';
import { DateSelector } from './DateSelector';

interface OrderSummaryWithDateSelectionProps {
  product: Product;
  validToDateOfPreviousSeasonTicket?: string | undefined;
  onChangeCurrentTime: (start: Moment) => Promise<boolean>;
}

/** The new ticket, with the choice of its start. */
export const OrderSummaryWithDateSelection = ({
  product,
  validToDateOfPreviousSeasonTicket,
  onChangeCurrentTime,
}: OrderSummaryWithDateSelectionProps) => (
  <>
    <OrderSummarySeasonTicket product={product} />
    <DateSelector
      currentTime={moment(product.validFrom)}
      onChangeCurrentTime={onChangeCurrentTime}
      validToDateOfPreviousSeasonTicket={validToDateOfPreviousSeasonTicket}
    />
  </>
);
