import { BookingFooter } from '../summary/BookingFooter';
import { bookingEntryTexts } from './bookingEntryTexts';

const doNothing = () => {};

export const PurchaseNotAvailableFooter = () => (
  <BookingFooter
    buttonText={bookingEntryTexts('purchase_not_available_button_text')}
    onButtonPressed={doNothing}
    isButtonLoading={false}
    isButtonDisabled
    isPriceLoading={false}
    showFromPriceText
    onShowDetailsButtonPressed={doNothing}
    showDetailsButton={false}
  />
);
