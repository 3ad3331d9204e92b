import moment from 'moment-timezone';
import { useEffect, useEffectEvent, useRef } from 'react';
import { groupBy } from '../../core/decoding/groupBy';
import { useAttempt } from '../../core/remoteData/failedReads';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import { isCancelled } from '../legs/itineraryPredicates';
import { fetchOffers, mapAddonsToBookingApiAddons, mapPassengerToBookingApiPassenger } from '../offers/fetchOffers';
import { findDueOffers } from '../offers/findDueOffers';
import { useItineraryOfferContext } from '../offers/ItineraryOfferProvider';
import type { OfferQuestion } from '../offers/offerContextReducer';
import { usePriceKey } from '../offers/priceKey';
import { useTravelPlannerPassengers } from '../passengers/planner-passengers/useTravelPlannerPassengers';

/**
 * Asks for the prices of the journeys that a screen shows: when it opens, and then only for those that it doesn't know for
 * what the search asks for now. Those that are missing are asked for again when the app or the network returns, and so are
 * old ones, also when the traveller comes back to the screen: they stay in sight until there is an answer.
 */
export function useFetchOffers(itineraries: Pick<ItineraryV2, 'id' | 'departure' | 'legs'>[]): void {
  const [{ requests }, dispatch] = useItineraryOfferContext();
  const { passengers, addons } = useTravelPlannerPassengers();
  const key = usePriceKey();
  const attempt = useAttempt();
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
    if (itineraries.length === 0) return; // the screen in front sees to what the others are still waiting for
    const due = findDueOffers(requests, itineraryIds, { key, attempt, cancelledIds, isOpening: !hasAsked.current });
    hasAsked.current = true;
    // A retry may be for what another screen shows.
    const getDeparture = (id: string) =>
      itineraries.find((itinerary) => itinerary.id === id)?.departure ??
      requests.find(({ itineraryId }) => itineraryId === id)?.question.departure;
    for (const occasion of ['first', 'renewal', 'retry'] as const) {
      // Journeys on both sides of a birthday are asked for apart.
      const groups = groupBy(due[occasion], (id) => JSON.stringify(getTravellersAt(getDeparture(id))));
      for (const ids of groups.values())
        void fetchListOfOffers(ids, {
          ...{ occasion, askedAt: Date.now(), attempt, cancelledIds },
          departure: getDeparture(ids[0] ?? ''),
        });
    }
  });
  // When there may be something new to ask for.
  useEffect(() => askForDue(), [itineraryIds.join(), cancelledIds.join(), requests, key, attempt]);
}
