import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { BookingFooter } from '../summary/BookingFooter';
import { bookingEntryTexts } from './bookingEntryTexts';

/** Nobody could be asked whether the journey is for sale: that is no answer. */
export const PriceMissingFooter = () => (
  <BookingFooter
    buttonText={bookingEntryTexts('get_price_again')}
    onButtonPressed={retryFailedReads}
    showDetailsButton={false}
  />
);
