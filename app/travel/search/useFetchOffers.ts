import moment from 'moment-timezone';
import { useEffect, useEffectEvent, useRef } from 'react';
import { groupBy } from '../../core/decoding/groupBy';
import { useAttempt } from '../../core/remoteData/failedReads';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import {
  type BookingApiPassenger,
  fetchOffers,
  mapAddonsToBookingApiAddons,
  mapPassengerToBookingApiPassenger,
} from '../offers/fetchOffers';
import type { ItineraryOffer } from '../offers/ItineraryOffer';
import { useItineraryOfferContext } from '../offers/ItineraryOfferProvider';
import { type ItineraryOfferRequest, ItineraryOfferRequestState } from '../offers/offerContextReducer';
import { isSamePriceKey, usePriceKey } from '../offers/priceKey';
import { useTravelPlannerPassengers } from '../passengers/planner-passengers/useTravelPlannerPassengers';

const { Error: Failed, Success, SuccessWithoutItineraryOffer } = ItineraryOfferRequestState;

const isRetryable = ({ bookability }: ItineraryOffer) => bookability.type === 'RETRYABLE_ERROR';

const wantsRetry = (entry: ItineraryOfferRequest) => entry.state === Success && isRetryable(entry.itineraryOffer);

/** Milliseconds after which a journey may cost something else, or be sold out. */
const LIFETIME = 10 * 60_000;

type Occasion = 'first' | 'retry' | 'renewal';

const hasFailed = ({ state }: ItineraryOfferRequest) => state === Failed || state === SuccessWithoutItineraryOffer;

/**
 * Asks for the prices of the journeys that a screen shows: when it opens, and then only for those that it doesn't know for
 * what the search asks for now. Those that are missing are asked for again when the app or the network returns, and so are
 * old ones, also when the traveller comes back to the screen: they stay in sight until there is an answer.
 */
export function useFetchOffers(itineraries: Pick<ItineraryV2, 'id' | 'departure'>[]): void {
  const [{ requests }, dispatch] = useItineraryOfferContext();
  const { passengers, addons } = useTravelPlannerPassengers();
  const key = usePriceKey();
  const retried = useRef(new Set<string>());
  const hasAsked = useRef(false);

  const attempt = useAttempt();
  const lastAttempt = useRef(attempt);
  const departures = useRef(new Map<string, string>());
  const askedAt = useRef(new Map<string, number>());
  const isOld = (id: string) => Date.now() - (askedAt.current.get(id) ?? 0) > LIFETIME;

  /** Journeys on both sides of a birthday are asked for apart. */
  const ask = (ids: string[], occasion: Occasion) => {
    const getTravellers = (id: string) => {
      const day = moment(departures.current.get(id));
      return JSON.stringify(passengers.map((passenger) => mapPassengerToBookingApiPassenger(passenger, day)));
    };
    for (const [travellers, idsOfDay] of groupBy(ids, getTravellers))
      fetchListOfOffers(idsOfDay, JSON.parse(travellers), occasion);
  };

  const fetchListOfOffers = async (ids: string[], travellers: BookingApiPassenger[], occasion: Occasion) => {
    const isRetry = occasion === 'retry';
    for (const id of ids) askedAt.current.set(id, Date.now());
    if (occasion !== 'renewal') dispatch({ type: 'fetching-offers-started', itineraryIds: ids, ...key });
    try {
      const response = await fetchOffers(
        ids,
        travellers,
        mapAddonsToBookingApiAddons(addons),
        key.currency,
        isRetry,
        false,
        key.isRoundTrip,
        key.promocode,
      );
      dispatch({ type: 'fetching-offers-success', ...key, requestedItineraryIds: ids, response });
      if (!isRetry) return;
      // A price that isn't there at the second try either doesn't come by itself.
      const missing = response.itineraryOffers.filter(isRetryable).map(({ itineraryId }) => itineraryId);
      dispatch({ type: 'fetching-offers-failed', itineraryIds: missing, ...key });
    } catch {
      if (occasion !== 'renewal') dispatch({ type: 'fetching-offers-failed', itineraryIds: ids, ...key });
      else for (const id of ids) askedAt.current.delete(id);
    }
  };

  const itineraryIds = itineraries.map(({ id }) => id);
  const idList = itineraryIds.join();
  const askForMissing = useEffectEvent(() => {
    for (const { id, departure } of itineraries) departures.current.set(id, departure);
    const isReturn = attempt !== lastAttempt.current;
    if (itineraries.length > 0) lastAttempt.current = attempt;
    const isKnown = (id: string) =>
      requests.some(
        (entry) => entry.itineraryId === id && isSamePriceKey(entry, key) && !(isReturn && hasFailed(entry)),
      );
    const wanted = hasAsked.current ? itineraryIds.filter((id) => !isKnown(id)) : itineraryIds;
    const old = itineraryIds.filter((id) => !wanted.includes(id) && isOld(id));
    for (const id of [...wanted, ...old]) retried.current.delete(id);
    const again = requests.filter(wantsRetry).map(({ itineraryId }) => itineraryId);
    const retries = again.filter((id) => ![...retried.current, ...wanted, ...old].includes(id));
    for (const id of retries) retried.current.add(id);
    if (wanted.length > 0) {
      hasAsked.current = true;
      ask(wanted, 'first');
    }
    if (old.length > 0) ask(old, 'renewal');
    if (retries.length > 0) ask(retries, 'retry');
  });
  // When there may be something new to ask for.
  useEffect(() => askForMissing(), [idList, requests, key, attempt]);
}
