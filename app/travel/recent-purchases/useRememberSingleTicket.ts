import { useAtomValue } from 'jotai';
import { appRegionAtom } from '../../core/texts/appRegionState';
import type { BookingDetails } from '../orders/orderRecords';
import { useTravelPlannerPassengers } from '../passengers/planner-passengers/useTravelPlannerPassengers';
import { useItineraries } from '../search/itinerary-context/useItineraries';
import { possiblyAddToRebuySingleTicketState } from './possiblyAddToRebuySingleTicketState';
import { useAddRebuySingleTicket } from './rebuySingleTickets';

/** For a journey that has just been paid. Call it before the search is reset: that knows the places. */
export function useRememberSingleTicket(): (bookingDetails: BookingDetails, startsStepfare: boolean) => void {
  const { itineraryState } = useItineraries();
  const { passengers } = useTravelPlannerPassengers();
  const region = useAtomValue(appRegionAtom);
  const { addRebuySingleTicket } = useAddRebuySingleTicket();
  return (bookingDetails, startsStepfare) => {
    const wasLadderfarePurchase = startsStepfare || Boolean(bookingDetails.stepfareBookingDetails?.stepfarePeriod);
    void possiblyAddToRebuySingleTicketState(
      itineraryState,
      bookingDetails,
      passengers,
      addRebuySingleTicket,
      region,
      wasLadderfarePurchase,
    );
  };
}
