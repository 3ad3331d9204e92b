import { BarNotice } from '../../../components/messages/BarNotice';
import { useChooseOutboundAgain } from '../../../travel/search/useChooseOutboundAgain';
import { BookingFooter } from '../summary/BookingFooter';
import { bookingEntryTexts } from './bookingEntryTexts';

/** Shown when the chosen outbound journey has been forgotten or isn't for sale to the current travellers. */
export const OutboundNotSoldFooter = ({ isForgotten = false }) => (
  <>
    <BarNotice>{bookingEntryTexts(isForgotten ? 'outbound_forgotten' : 'outbound_not_sold')}</BarNotice>
    <BookingFooter
      buttonText={bookingEntryTexts('select_outbound')}
      onButtonPressed={useChooseOutboundAgain()}
      showDetailsButton={false}
    />
  </>
);
