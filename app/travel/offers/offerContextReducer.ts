import type { ItineraryOffer, ItineraryOffersResponse } from './ItineraryOffer';
import { isSamePriceKey, type PriceKey } from './priceKey';

export const ItineraryOfferRequestState = {
  Loading: 'loading',
  Success: 'success',
  SuccessWithoutItineraryOffer: 'success-without-itinerary-offer',
  Error: 'error',
} as const;

type State = typeof ItineraryOfferRequestState;

type RequestKey = PriceKey & { itineraryId: string };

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

export type OfferContextAction =
  | { type: 'offers-refused'; itineraryIds: string[] }
  | (PriceKey & { type: 'fetching-offers-started' | 'fetching-offers-failed'; itineraryIds: string[] })
  | (PriceKey & {
      type: 'fetching-offers-success';
      requestedItineraryIds: string[];
      response: ItineraryOffersResponse;
    });

const { Error: Failed, Loading, Success, SuccessWithoutItineraryOffer } = ItineraryOfferRequestState;

const isSameRequest = (one: RequestKey, other: RequestKey) =>
  one.itineraryId === other.itineraryId && isSamePriceKey(one, other);

/** An answer to a question that was asked anew in the meantime finds no entry, and is dropped. */
function replaceEntries(requests: ItineraryOfferRequest[], answers: ItineraryOfferRequest[]): OfferContextState {
  const answerById = new Map<string, ItineraryOfferRequest>();
  for (const answer of answers) if (!answerById.has(answer.itineraryId)) answerById.set(answer.itineraryId, answer);
  return {
    requests: requests.map((entry) => {
      const answer = answerById.get(entry.itineraryId);
      return answer && isSameRequest(answer, entry) ? answer : entry;
    }),
  };
}

type StartedOrFailed = Extract<OfferContextAction, PriceKey & { itineraryIds: string[] }>;

const createEntries = (
  { type: _type, itineraryIds, ...key }: StartedOrFailed,
  state: State['Loading'] | State['Error'],
) => itineraryIds.map((itineraryId) => ({ ...key, itineraryId, state }));

function withoutItineraries(requests: ItineraryOfferRequest[], ids: string[]): ItineraryOfferRequest[] {
  const gone = new Set(ids);
  return requests.filter(({ itineraryId }) => !gone.has(itineraryId));
}

const fetchingOffersReducer = ({ requests }: OfferContextState, action: StartedOrFailed): OfferContextState => ({
  requests: [...withoutItineraries(requests, action.itineraryIds), ...createEntries(action, Loading)],
});

function fetchingOffersSuccessReducer(
  { requests }: OfferContextState,
  action: Extract<OfferContextAction, { type: 'fetching-offers-success' }>,
): OfferContextState {
  const { type: _type, requestedItineraryIds, response, ...key } = action;
  const offers = response.itineraryOffers;
  const offered = new Set(offers.map(({ itineraryId }) => itineraryId));
  return replaceEntries(requests, [
    ...offers.map((itineraryOffer) => ({
      ...key,
      itineraryId: itineraryOffer.itineraryId,
      state: Success,
      itineraryOffer,
    })),
    ...requestedItineraryIds
      .filter((id) => !offered.has(id))
      .map((itineraryId) => ({ ...key, itineraryId, state: SuccessWithoutItineraryOffer })),
  ]);
}

const fetchingOffersFailedReducer = ({ requests }: OfferContextState, action: StartedOrFailed): OfferContextState =>
  replaceEntries(requests, createEntries(action, Failed));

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
