import moment from 'moment-timezone';
import { useEffect, useEffectEvent, useRef } from 'react';
import { groupBy } from '../../core/decoding/groupBy';
import { useRetryCount } from '../../core/remoteData/failedReads';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import { isCancelled } from '../legs/itineraryPredicates';
import { fetchOffers, mapAddonsToBookingApiAddons, mapPassengerToBookingApiPassenger } from '../offers/fetchOffers';
import { findDueOffers } from '../offers/findDueOffers';
import { useItineraryOfferContext } from '../offers/ItineraryOfferProvider';
import type { OfferQuestion } from '../offers/offerContextReducer';
import { usePriceKey } from '../offers/priceKey';
import { useTravelPlannerPassengers } from '../passengers/planner-passengers/useTravelPlannerPassengers';

/**
 * Requests the prices of the journeys on a screen: all when it opens, later only missing, failed and old ones. It
 * checks again when the app, the network or the traveller returns. Old prices stay visible until the new ones arrive.
 */
export function useFetchOffers(itineraries: Pick<ItineraryV2, 'id' | 'departure' | 'legs'>[]): void {
  const [{ requests }, dispatch] = useItineraryOfferContext();
  const { passengers, addons } = useTravelPlannerPassengers();
  const key = usePriceKey();
  const attempt = useRetryCount();
  const hasAsked = useRef(false);

  const getTravellersAt = (departure: string | undefined) =>
    passengers.map((passenger) => mapPassengerToBookingApiPassenger(passenger, moment(departure)));

  const fetchListOfOffers = async (itineraryIds: string[], question: OfferQuestion) => {
    dispatch({ type: 'fetching-offers-started', itineraryIds, question, ...key });
    try {
      const response = await fetchOffers(
        itineraryIds,
        getTravellersAt(question.departure),
        mapAddonsToBookingApiAddons(addons),
        key.currency,
        question.occasion === 'retry',
        false,
        key.isRoundTrip,
        key.promocode,
      );
      dispatch({ type: 'fetching-offers-success', requestedItineraryIds: itineraryIds, response, question, ...key });
    } catch {
      dispatch({ type: 'fetching-offers-failed', itineraryIds, question, ...key });
    }
  };

  const itineraryIds = itineraries.map(({ id }) => id);
  const cancelledIds = itineraries.filter(isCancelled).map(({ id }) => id);
  const askForDue = useEffectEvent(() => {
    if (itineraries.length === 0) return; // the screen in front retries for the others as well
    const due = findDueOffers(requests, itineraryIds, { key, attempt, cancelledIds, isOpening: !hasAsked.current });
    hasAsked.current = true;
    // A retry may concern a journey on another screen.
    const getDeparture = (id: string) =>
      itineraries.find((itinerary) => itinerary.id === id)?.departure ??
      requests.find(({ itineraryId }) => itineraryId === id)?.question.departure;
    for (const occasion of ['first', 'renewal', 'retry'] as const) {
      // If somebody has a birthday between two journeys, they need separate requests.
      const groups = groupBy(due[occasion], (id) => JSON.stringify(getTravellersAt(getDeparture(id))));
      for (const ids of groups.values())
        void fetchListOfOffers(ids, {
          occasion,
          askedAt: Date.now(),
          attempt,
          cancelledIds,
          departure: getDeparture(ids[0] ?? ''),
        });
    }
  });
  // When there may be new prices to request.
  useEffect(() => askForDue(), [itineraryIds.join(), cancelledIds.join(), requests, key, attempt]);
}
