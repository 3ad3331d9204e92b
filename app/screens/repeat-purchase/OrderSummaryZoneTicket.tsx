import type { Product } from '../../travel/orders/orderedProduct';
import { describeProduct } from './describeProduct';
import { RepeatPurchaseSummary } from './RepeatPurchaseSummary';
import { repeatPurchaseTexts as text } from './repeatPurchaseTexts';

/** Zone tickets start when they are bought. */
export const OrderSummaryZoneTicket = ({ product }: { product: Product }) => (
  <RepeatPurchaseSummary {...describeProduct(product)} productDescription={text('local_ticket')} />
);
