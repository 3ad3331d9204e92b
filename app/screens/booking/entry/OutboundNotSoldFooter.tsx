import { BarNotice } from '../../../components/messages/BarNotice';
import { useChooseOutboundAgain } from '../../../travel/search/useChooseOutboundAgain';
import { BookingFooter } from '../summary/BookingFooter';
import { bookingEntryTexts } from './bookingEntryTexts';

/** The way out was for sale when it was chosen, but not to those who travel now. */
export const OutboundNotSoldFooter = () => (
  <>
    <BarNotice>{bookingEntryTexts('outbound_not_sold')}</BarNotice>
    <BookingFooter
      buttonText={bookingEntryTexts('select_outbound')}
      onButtonPressed={useChooseOutboundAgain()}
      showDetailsButton={false}
    />
  </>
);
