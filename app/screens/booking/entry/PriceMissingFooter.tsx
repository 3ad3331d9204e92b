import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { BookingFooter } from '../summary/BookingFooter';
import { bookingEntryTexts } from './bookingEntryTexts';

/** The price request failed, so nobody knows whether the journey is for sale. */
export const PriceMissingFooter = () => (
  <BookingFooter
    buttonText={bookingEntryTexts('get_price_again')}
    onButtonPressed={retryFailedReads}
    showDetailsButton={false}
  />
);
