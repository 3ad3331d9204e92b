import { StaticAlert } from '../../../design-system/StaticAlert';
import { useChooseOutboundAgain } from '../../../travel/search/useChooseOutboundAgain';
import { BookingFooter } from '../summary/BookingFooter';
import { bookingEntryTexts } from './bookingEntryTexts';

/** The way out was for sale when it was chosen, but not to those who travel now. */
export const OutboundNotSoldFooter = () => (
  <>
    <StaticAlert variant="warning" borderRadius="none" accessibilityLiveRegion="polite">
      {bookingEntryTexts('outbound_not_sold')}
    </StaticAlert>
    <BookingFooter
      buttonText={bookingEntryTexts('select_outbound')}
      onButtonPressed={useChooseOutboundAgain()}
      showDetailsButton={false}
    />
  </>
);
