import { useSetAtom } from 'jotai';
import { BarNotice } from '../../../components/messages/BarNotice';
import { isRoundTripType, JourneyType } from '../../../travel/search/journeyState';
import { journeyStateAtom } from '../../../travel/search/searchAtoms';
import { useChooseOutboundAgain } from '../../../travel/search/useChooseOutboundAgain';
import { BookingFooter } from '../summary/BookingFooter';
import { bookingEntryTexts } from './bookingEntryTexts';

/** Shown when the chosen outbound journey has been forgotten or isn't for sale to the current travellers. */
export function OutboundNotSoldFooter({ isForgotten = false }) {
  const chooseOutboundAgain = useChooseOutboundAgain();
  const setJourneyState = useSetAtom(journeyStateAtom);
  const choose = () => {
    // When the login ends, the search is forgotten as well, and would otherwise be for a single trip.
    setJourneyState((state) =>
      isRoundTripType(state)
        ? state
        : { ...state, type: JourneyType.RoundTrip, returnSearchTime: state.departureSearchTime },
    );
    chooseOutboundAgain();
  };
  return (
    <>
      <BarNotice>{bookingEntryTexts(isForgotten ? 'outbound_forgotten' : 'outbound_not_sold')}</BarNotice>
      <BookingFooter
        buttonText={bookingEntryTexts('select_outbound')}
        onButtonPressed={choose}
        showDetailsButton={false}
      />
    </>
  );
}
