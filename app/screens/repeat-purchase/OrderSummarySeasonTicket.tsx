import type { Moment } from 'moment-timezone';
import type { Product } from '../../travel/orders/orderedProduct';
import { describeProduct } from './describeProduct';
import { RepeatPurchaseSummary } from './RepeatPurchaseSummary';
import { repeatPurchaseTexts as text } from './repeatPurchaseTexts';

interface OrderSummarySeasonTicketProps {
  product: Product;
  /** Makes a new order. Left out if the start is chosen elsewhere. */
  onChangeStartTime?: (start: Moment) => void;
}

/** Some products are just called "30 dager", others "30-dagersbillett". */
const nameProduct = ({ description = '' }: Product): string =>
  /billett|biljett|ticket/i.test(description) ? description : `${description} ${text('season_ticket')}`.trim();

export const OrderSummarySeasonTicket = ({ product, onChangeStartTime }: OrderSummarySeasonTicketProps) => (
  <RepeatPurchaseSummary
    {...describeProduct(product)}
    productDescription={nameProduct(product)}
    onDatetimeChanged={onChangeStartTime}
  />
);
