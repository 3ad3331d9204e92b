import { createContext, type Dispatch, type ReactNode, useContext, useMemo, useReducer, useState } from 'react';
import { useIsUsableFlexTicketAwaited } from '../passengers/planner-passengers/useUsableFlexTicket';
import type { ItineraryOffer } from './ItineraryOffer';
import {
  ItineraryOfferRequestState,
  type OfferContextAction,
  type OfferContextState,
  offerContextReducer,
} from './offerContextReducer';
import { isSamePriceKey, usePriceKey } from './priceKey';

type OfferContextValue = [state: OfferContextState, dispatch: Dispatch<OfferContextAction>];

const OfferContext = createContext<OfferContextValue | undefined>(undefined);

/** Holds every price that was asked for since the app started. */
export const ItineraryOfferProvider = ({ children }: { children: ReactNode }) => (
  <OfferContext value={useReducer(offerContextReducer, { requests: [] })}>{children}</OfferContext>
);

export function useItineraryOfferContext(): OfferContextValue {
  const context = useContext(OfferContext);
  if (!context) throw new Error('useItineraryOfferContext must be used within an ItineraryOfferProvider');
  return context;
}

/** The price of one journey, as far as it is known. */
export type ItineraryOfferRemoteData =
  | { type: 'not-found' | 'loading' }
  /** There is no price, or (`isUnanswered`) the request failed. */
  | { type: 'failure'; isUnanswered?: boolean }
  | { type: 'success'; offer: ItineraryOffer };

/**
 * The price for the current search. It counts as loading until it is known whether the traveller's flex ticket covers
 * the journey.
 */
export function useItineraryOfferRemoteData(id: string): ItineraryOfferRemoteData {
  const [{ requests }] = useItineraryOfferContext();
  const key = usePriceKey();
  const isTicketAwaited = useIsUsableFlexTicketAwaited();
  const entry = requests.find((one) => one.itineraryId === id && isSamePriceKey(one, key));
  const state = entry?.state;
  const offer = entry?.state === ItineraryOfferRequestState.Success ? entry.itineraryOffer : undefined;
  return useMemo(() => {
    if (isTicketAwaited) return { type: 'loading' };
    if (!state) return { type: 'not-found' };
    if (offer) return { type: 'success', offer };
    if (state === ItineraryOfferRequestState.Loading) return { type: 'loading' };
    return { type: 'failure', isUnanswered: state === ItineraryOfferRequestState.Error };
  }, [state, offer, isTicketAwaited]);
}

/** The list keeps its identity until one of the prices changes. */
export function useSuccessfullItineraryOffers(ids: string[]): ItineraryOffer[] {
  const [{ requests }] = useItineraryOfferContext();
  const key = usePriceKey();
  const offers = useMemo(() => {
    const wanted = new Set(ids);
    return requests.flatMap((entry) =>
      entry.state === ItineraryOfferRequestState.Success && wanted.has(entry.itineraryId) && isSamePriceKey(entry, key)
        ? [entry.itineraryOffer]
        : [],
    );
  }, [requests, ids, key]);
  const [shown, setShown] = useState(offers);
  const isSame = offers.length === shown.length && offers.every((offer, index) => offer === shown[index]);
  if (!isSame) setShown(offers);
  return isSame ? shown : offers;
}
