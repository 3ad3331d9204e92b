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

/** How prices are asked for together. */
export interface OfferQuestion {
  /** A retry is the last try for a price that wasn't ready at the first; a renewal leaves what is known in sight. */
  occasion: 'first' | 'retry' | 'renewal';
  /** Milliseconds. */
  askedAt: number;
  /** Counts the app's calls for another try, such as a return of the network. */
  attempt: number;
  /** When these journeys begin: travellers may have a birthday by then. */
  departure: string | undefined;
  /** Those of them that were cancelled by then: they may no longer be for sale, or be so again. */
  cancelledIds: readonly string[];
}

/** Where the price of one journey stands. */
export type ItineraryOfferRequest = PriceKey & {
  itineraryId: string;
  /** The newest one. */
  question: OfferQuestion;
  /** Whether that has failed while an older answer is still in sight. */
  hasKeptOld?: boolean;
} & (
    | { state: State['Success']; itineraryOffer: ItineraryOffer }
    | { state: State['Loading'] | State['SuccessWithoutItineraryOffer'] | State['Error'] }
  );

export interface OfferContextState {
  /** One entry a journey. */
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

/** Changes the entries of these journeys. One that was asked for with another key since, as for another traveller, stays as it is. */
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
    // An older answer helps only with a price, and as long as there is no newer one.
    const isHelp = known.state === Loading && itineraryOffer && !isUnready;
    if (known.question !== question && !isHelp) return known;
    if (known.question.occasion === 'renewal' && known.state === Success && isUnready)
      return { ...known, hasKeptOld: true };
    const entry = { ...key, itineraryId: known.itineraryId, question: known.question };
    if (!itineraryOffer) return { ...entry, state: SuccessWithoutItineraryOffer };
    // What isn't ready at the second try either doesn't come by itself.
    const isGivenUp = known.question.occasion === 'retry' && isUnready;
    if (isGivenUp) return { ...entry, state: Failed };
    // Nothing is drawn anew for an answer that says what the last one did.
    const isSame = known.state === Success && JSON.stringify(known.itineraryOffer) === JSON.stringify(itineraryOffer);
    return { ...entry, state: Success, itineraryOffer: isSame ? known.itineraryOffer : itineraryOffer };
  });
}

function fetchingOffersFailedReducer(state: OfferContextState, action: StartedOrFailed): OfferContextState {
  const { itineraryIds, question } = action;
  return changeEntries(state, itineraryIds, action, (entry) => {
    // Another screen has asked since: its answer counts.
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
