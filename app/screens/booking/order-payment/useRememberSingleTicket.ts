import { useAtomValue } from 'jotai';
import { appRegionAtom } from '../../../core/texts/appRegionState';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import type { Party } from '../../../travel/passengers/Party';
import { useAddRebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { useItineraries } from '../../../travel/search/itinerary-context/useItineraries';
import { possiblyAddToRebuySingleTicketState } from './possiblyAddToRebuySingleTicketState';

/** Remembers a ticket after its payment. Call this before the search is reset, which has the places. */
export function useRememberSingleTicket({
  passengers,
  addons,
}: Party): (bookingDetails: BookingDetails, startsStepfare: boolean) => void {
  const { itineraryState } = useItineraries();
  const region = useAtomValue(appRegionAtom);
  const { addRebuySingleTicket } = useAddRebuySingleTicket();
  return (bookingDetails, startsStepfare) => {
    const wasLadderfarePurchase = startsStepfare || Boolean(bookingDetails.stepfareBookingDetails?.stepfarePeriod);
    void possiblyAddToRebuySingleTicketState(
      itineraryState,
      bookingDetails,
      passengers,
      (ticket) => addRebuySingleTicket({ ...ticket, addons }),
      region,
      wasLadderfarePurchase,
    );
  };
}
