/*
 * Tracks the state of price requests, one entry a journey, under a key of itinerary, passengers
 * and promocode. A start puts in loading entries, and success or failure then overwrites the
 * entries whose whole key still matches. Answers never add an entry, so a request has to be
 * started before its result can be stored.
 */
import type { ItineraryOffer, ItineraryOffersResponse } from './ItineraryOffer';

export const ItineraryOfferRequestState = {
  Loading: 'loading',
  Success: 'success',
  SuccessWithoutItineraryOffer: 'success-without-itinerary-offer',
  Error: 'error',
} as const;

type State = typeof ItineraryOfferRequestState;

interface RequestKey {
  itineraryId: string;
  /** Which selection of passengers it was asked for. */
  passengersId: string;
  promocode?: string | undefined;
}

/** Where the price of one journey stands. */
export type ItineraryOfferRequest = RequestKey &
  (
    | { state: State['Success']; itineraryOffer: ItineraryOffer }
    | { state: State['Loading'] | State['SuccessWithoutItineraryOffer'] | State['Error'] }
  );

export interface OfferContextState {
  /** One entry a journey. */
  requests: ItineraryOfferRequest[];
}

interface Asked {
  passengersId: string;
  promocode?: string | undefined;
}

export type OfferContextAction =
  | (Asked & { type: 'fetching-offers-started' | 'fetching-offers-failed'; itineraryIds: string[] })
  | (Asked & { type: 'fetching-offers-success'; requestedItineraryIds: string[]; response: ItineraryOffersResponse });

const { Error: Failed, Loading, Success, SuccessWithoutItineraryOffer } = ItineraryOfferRequestState;

/**
 * A promocode that is null, undefined or absent counts as the same.
 */
const isSameRequest = (one: RequestKey, other: RequestKey) =>
  one.itineraryId === other.itineraryId &&
  one.passengersId === other.passengersId &&
  (one.promocode ?? undefined) === (other.promocode ?? undefined);

/** An answer to a question that was asked anew in the meantime finds no entry, and is dropped. */
const replaceEntries = (requests: ItineraryOfferRequest[], answers: ItineraryOfferRequest[]) => ({
  requests: requests.map((entry) => answers.find((answer) => isSameRequest(answer, entry)) ?? entry),
});

export function offerContextReducer({ requests }: OfferContextState, action: OfferContextAction): OfferContextState {
  const { passengersId, promocode } = action;
  const key = (itineraryId: string) => ({ itineraryId, passengersId, promocode });
  if (action.type === 'fetching-offers-success') {
    const offers = action.response.itineraryOffers;
    // Journeys that were asked for but not answered. If 'a' and 'b' were requested and only 'a'
    // came back, 'a' gets its offer and 'b' ends without one instead of loading on.
    const missing = action.requestedItineraryIds.filter((id) => !offers.some(({ itineraryId }) => itineraryId === id));
    return replaceEntries(requests, [
      ...offers.map((itineraryOffer) => ({ ...key(itineraryOffer.itineraryId), state: Success, itineraryOffer })),
      ...missing.map((id) => ({ ...key(id), state: SuccessWithoutItineraryOffer })),
    ]);
  }
  if (action.type === 'fetching-offers-started') {
    // Drops entries by itinerary alone, whatever their passengers or promocode. When 'a' is
    // loading for 'p1' and starts again for 'p2', only the entry for 'p2' remains, and the late
    // answer for 'p1' changes nothing.
    const others = requests.filter(({ itineraryId }) => !action.itineraryIds.includes(itineraryId));
    return { requests: [...others, ...action.itineraryIds.map((id) => ({ ...key(id), state: Loading }))] };
  }
  return replaceEntries(
    requests,
    action.itineraryIds.map((id) => ({ ...key(id), state: Failed })),
  );
}
