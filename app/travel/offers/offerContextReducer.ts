import { isRetryable } from './Bookability';
import type { ItineraryOffer, ItineraryOffersResponse } from './ItineraryOffer';
import { isSamePriceKey, type PriceKey } from './priceKey';

export const ItineraryOfferRequestState = {
  Loading: 'loading',
  Success: 'success',
  SuccessWithoutItineraryOffer: 'success-without-itinerary-offer',
  Error: 'error',
} as const;

type State = typeof ItineraryOfferRequestState;

/** One request for the prices of several journeys. */
export interface OfferQuestion {
  /** `retry` asks a last time for a price that wasn't ready; `renewal` keeps the known price visible meanwhile. */
  occasion: 'first' | 'retry' | 'renewal';
  /** In milliseconds. */
  askedAt: number;
  /** Grows each time the app should try again, such as when the network returns. */
  attempt: number;
  /** When the journeys begin: the travellers' ages on that day decide the price. */
  departure: string | undefined;
  /** The journeys that were cancelled at that time. When that changes, they may go off sale or come back. */
  cancelledIds: readonly string[];
}

/** The state of one journey's price. */
export type ItineraryOfferRequest = PriceKey & {
  itineraryId: string;
  /** The latest request for this price. */
  question: OfferQuestion;
  /** Whether the latest request failed and an older price is still shown. */
  hasKeptOld?: boolean;
} & (
    | { state: State['Success']; itineraryOffer: ItineraryOffer }
    | { state: State['Loading'] | State['SuccessWithoutItineraryOffer'] | State['Error'] }
  );

export interface OfferContextState {
  /** At most one entry per journey. */
  requests: ItineraryOfferRequest[];
}

type Asked = PriceKey & { question: OfferQuestion };
type StartedOrFailed = Asked & { type: 'fetching-offers-started' | 'fetching-offers-failed'; itineraryIds: string[] };
type Succeeded = Asked & {
  type: 'fetching-offers-success';
  requestedItineraryIds: string[];
  response: ItineraryOffersResponse;
};
export type OfferContextAction = { type: 'offers-refused'; itineraryIds: string[] } | StartedOrFailed | Succeeded;

const { Error: Failed, Loading, Success, SuccessWithoutItineraryOffer } = ItineraryOfferRequestState;

const withoutItineraries = (requests: ItineraryOfferRequest[], ids: string[]): ItineraryOfferRequest[] =>
  requests.filter(({ itineraryId }) => !ids.includes(itineraryId));

/** Changes the entries of these journeys. Entries with another key, such as another traveller's, stay unchanged. */
const changeEntries = (
  { requests }: OfferContextState,
  ids: string[],
  key: PriceKey,
  change: (entry: ItineraryOfferRequest) => ItineraryOfferRequest,
): OfferContextState => ({
  requests: requests.map((one) => (ids.includes(one.itineraryId) && isSamePriceKey(one, key) ? change(one) : one)),
});

function fetchingOffersReducer(state: OfferContextState, action: StartedOrFailed): OfferContextState {
  const { type: _type, itineraryIds, ...asked } = action;
  if (asked.question.occasion === 'renewal')
    return changeEntries(state, itineraryIds, asked, (entry) => ({ ...entry, ...asked, hasKeptOld: false }));
  const started = itineraryIds.map((itineraryId) => ({ ...asked, itineraryId, state: Loading }));
  return { requests: [...withoutItineraries(state.requests, itineraryIds), ...started] };
}

function fetchingOffersSuccessReducer(state: OfferContextState, action: Succeeded): OfferContextState {
  const { type: _type, requestedItineraryIds, response, question, ...key } = action;
  const offers = new Map(response.itineraryOffers.toReversed().map((offer) => [offer.itineraryId, offer]));
  return changeEntries(state, [...requestedItineraryIds, ...offers.keys()], key, (known) => {
    const itineraryOffer = offers.get(known.itineraryId);
    const isUnready = itineraryOffer !== undefined && isRetryable(itineraryOffer.bookability);
    // An older answer is only used if it has a price and the newer request is still running.
    const isHelp = known.state === Loading && itineraryOffer && !isUnready;
    if (known.question !== question && !isHelp) return known;
    if (known.question.occasion === 'renewal' && known.state === Success && isUnready)
      return { ...known, hasKeptOld: true };
    const entry = { ...key, itineraryId: known.itineraryId, question: known.question };
    if (!itineraryOffer) return { ...entry, state: SuccessWithoutItineraryOffer };
    // If the price isn't ready at the second try, the app gives up.
    const isGivenUp = known.question.occasion === 'retry' && isUnready;
    if (isGivenUp) return { ...entry, state: Failed };
    // An equal answer keeps the old object, so that nothing re-renders.
    const isSame = known.state === Success && JSON.stringify(known.itineraryOffer) === JSON.stringify(itineraryOffer);
    return { ...entry, state: Success, itineraryOffer: isSame ? known.itineraryOffer : itineraryOffer };
  });
}

function fetchingOffersFailedReducer(state: OfferContextState, action: StartedOrFailed): OfferContextState {
  const { itineraryIds, question } = action;
  return changeEntries(state, itineraryIds, action, (entry) => {
    // Another screen has sent a newer request, whose answer counts.
    if (entry.question !== question) return entry;
    return entry.state === Loading ? { ...entry, state: Failed } : { ...entry, hasKeptOld: true };
  });
}

export function offerContextReducer(state: OfferContextState, action: OfferContextAction): OfferContextState {
  switch (action.type) {
    case 'offers-refused':
      return { requests: withoutItineraries(state.requests, action.itineraryIds) };
    case 'fetching-offers-started':
      return fetchingOffersReducer(state, action);
    case 'fetching-offers-success':
      return fetchingOffersSuccessReducer(state, action);
    case 'fetching-offers-failed':
      return fetchingOffersFailedReducer(state, action);
  }
}
