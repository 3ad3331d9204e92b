import { BarNotice } from '../../components/messages/BarNotice';
import { bookingFooterTexts } from './bookingFooterTexts';

/** Shown above the pay button when an order costs more or less than the search said. */
export const PriceChangedNotice = ({ price }: { price: string }) => (
  <BarNotice>{bookingFooterTexts('price_changed')(price)}</BarNotice>
);
