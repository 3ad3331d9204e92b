import { useAtom, useAtomValue } from 'jotai';
import moment from 'moment-timezone';
import { useEffect, useRef } from 'react';
import { groupBy } from '../../core/decoding/groupBy';
import { Currency } from '../../core/formatting/Currency';
import { useAttempt } from '../../core/remoteData/failedReads';
import { useIsAppRegionSweden } from '../../core/texts/appRegionState';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import {
  type BookingApiPassenger,
  fetchOffers,
  mapAddonsToBookingApiAddons,
  mapPassengerToBookingApiPassenger,
} from '../offers/fetchOffers';
import type { ItineraryOffersResponse } from '../offers/ItineraryOffer';
import { useItineraryOfferContext } from '../offers/ItineraryOfferProvider';
import { type ItineraryOfferRequest, ItineraryOfferRequestState } from '../offers/offerContextReducer';
import { useTravelPlannerPassengers } from '../passengers/planner-passengers/useTravelPlannerPassengers';
import { isRoundTripType } from './journeyState';
import { hasChangedJourneyTypeAtom, journeyStateAtom, promoCodeStateAtom } from './searchAtoms';

const { Error: Failed, Success, SuccessWithoutItineraryOffer } = ItineraryOfferRequestState;

const wantsRetry = (entry: ItineraryOfferRequest) =>
  entry.state === Success && entry.itineraryOffer.bookability.type === 'RETRYABLE_ERROR';

const hasFailed = ({ state }: ItineraryOfferRequest) => state === Failed || state === SuccessWithoutItineraryOffer;

/** A price that isn't there at the second try either doesn't come by itself. */
const withoutRetries = ({ itineraryOffers, ...response }: ItineraryOffersResponse): ItineraryOffersResponse => ({
  ...response,
  itineraryOffers: itineraryOffers.filter(({ bookability }) => bookability.type !== 'RETRYABLE_ERROR'),
});

/**
 * Asks for the prices of the journeys that a screen shows, each once for the same passengers and code. Those that are
 * missing are asked for again when the app or the network returns.
 */
export function useFetchOffers(itineraries: Pick<ItineraryV2, 'id' | 'departure'>[]): void {
  const [{ requests }, dispatch] = useItineraryOfferContext();
  const { passengers, addons, passengerCompositionId: passengersId } = useTravelPlannerPassengers();
  const isSweden = useIsAppRegionSweden();
  const isRoundTrip = isRoundTripType(useAtomValue(journeyStateAtom));
  const promocode = useAtomValue(promoCodeStateAtom).promoCode || undefined;
  const [hasChangedJourneyType, setHasChangedJourneyType] = useAtom(hasChangedJourneyTypeAtom);
  const retried = useRef(new Set<string>());
  const pricedWith = useRef<string | null | undefined>(null);

  const attempt = useAttempt();
  const lastAttempt = useRef(attempt);
  const departures = useRef(new Map<string, string>());

  /** Journeys on both sides of a birthday are asked for apart. */
  const ask = (ids: string[], isRetry: boolean) => {
    const getTravellers = (id: string) => {
      const day = moment(departures.current.get(id));
      return JSON.stringify(passengers.map((passenger) => mapPassengerToBookingApiPassenger(passenger, day)));
    };
    for (const [travellers, idsOfDay] of groupBy(ids, getTravellers))
      fetchListOfOffers(idsOfDay, JSON.parse(travellers), isRetry);
  };

  const fetchListOfOffers = async (ids: string[], travellers: BookingApiPassenger[], isRetry: boolean) => {
    const asked = { itineraryIds: ids, passengersId, promocode, isRoundTrip };
    dispatch({ type: 'fetching-offers-started', ...asked });
    try {
      const response = await fetchOffers(
        ids,
        travellers,
        mapAddonsToBookingApiAddons(addons),
        isSweden ? Currency.SEK : Currency.NOK,
        isRetry,
        false,
        isRoundTrip,
        promocode,
      );
      dispatch({
        type: 'fetching-offers-success',
        passengersId,
        promocode,
        isRoundTrip,
        requestedItineraryIds: ids,
        response: isRetry ? withoutRetries(response) : response,
      });
    } catch {
      dispatch({ type: 'fetching-offers-failed', ...asked });
    }
  };

  const itineraryIds = itineraries.map(({ id }) => id);
  const idList = itineraryIds.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when there may be something new to ask for
  useEffect(() => {
    for (const { id, departure } of itineraries) departures.current.set(id, departure);
    const isReturn = attempt !== lastAttempt.current;
    if (itineraries.length > 0) lastAttempt.current = attempt;
    const isKnown = (id: string) =>
      requests.some(
        (entry) => entry.itineraryId === id && entry.passengersId === passengersId && !(isReturn && hasFailed(entry)),
      );
    // The first question, another code and another journey type make every price shown so far a wrong one.
    const isAllNew = pricedWith.current !== promocode || hasChangedJourneyType;
    const wanted = isAllNew ? itineraryIds : itineraryIds.filter((id) => !isKnown(id));
    const again = requests.filter(wantsRetry).map(({ itineraryId }) => itineraryId);
    const retries = again.filter((id) => !retried.current.has(id) && !wanted.includes(id));
    for (const id of retries) retried.current.add(id);
    if (wanted.length > 0) {
      pricedWith.current = promocode;
      if (hasChangedJourneyType) setHasChangedJourneyType(false);
      ask(wanted, false);
    }
    if (retries.length > 0) ask(retries, true);
  }, [idList, requests, passengersId, isSweden, isRoundTrip, promocode, attempt]);
}
