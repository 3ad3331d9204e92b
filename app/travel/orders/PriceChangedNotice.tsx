import { BarNotice } from '../../components/messages/BarNotice';
import { bookingFooterTexts } from './bookingFooterTexts';

/** Stands over the button that pays when an order costs something else than what was found. */
export const PriceChangedNotice = ({ price }: { price: string }) => (
  <BarNotice>{bookingFooterTexts('price_changed')(price)}</BarNotice>
);
