import { StaticAlert } from '../../design-system/StaticAlert';
import { bookingFooterTexts } from './bookingFooterTexts';

/** Stands over the button that pays when an order costs something else than what was found. */
export const PriceChangedNotice = ({ price }: { price: string }) => (
  <StaticAlert variant="warning" borderRadius="none" accessibilityLiveRegion="polite">
    {bookingFooterTexts('price_changed')(price)}
  </StaticAlert>
);
