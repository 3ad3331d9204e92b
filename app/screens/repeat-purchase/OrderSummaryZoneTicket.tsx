import type { Product } from '../../travel/orders/periodProducts';
import { describeProduct } from './describeProduct';
import { OrderSummary } from './OrderSummary';
import { repeatPurchaseTexts as text } from './repeatPurchaseTexts';

/** Zone tickets begin when they are bought. */
export const OrderSummaryZoneTicket = ({ product }: { product: Product }) => (
  <OrderSummary {...describeProduct(product)} productDescription={text('local_ticket')} />
);
