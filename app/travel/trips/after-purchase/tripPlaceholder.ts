import { useSetAtom } from 'jotai';
import moment from 'moment-timezone';
import { useCallback, useEffect } from 'react';
import { type FetchRequestState, isSuccess } from '../../../core/remoteData/FetchRequestState';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import type { TripPlaceholder } from '../ticketListItem';

const MINUTES_TO_LIVE = 30;

/** In memory only: after a restart the trips are loaded anyway. */
export const lastPurchasedTripPlaceholderState = createAtom<TripPlaceholder | null>({
  key: GlobalStateKeys.LastPurchasedTripPlaceholder,
  default: null,
});

export const isTripPlaceholderTooOld = ({ timestamp }: TripPlaceholder): boolean =>
  moment(timestamp).add(MINUTES_TO_LIVE, 'minutes').isBefore(moment());

type OrderIds = Partial<Pick<TripPlaceholder, 'dinteroOrderId' | 'enturId'>>;

export const createTripPlaceholder = ({ dinteroOrderId = '', enturId }: OrderIds): TripPlaceholder => ({
  type: 'placeholder',
  timestamp: new Date().toISOString(),
  dinteroOrderId,
  enturId,
});

export function useAddLastPurchasedTripTask() {
  const setPlaceholder = useSetAtom(lastPurchasedTripPlaceholderState);
  return useCallback((ids: OrderIds) => setPlaceholder(createTripPlaceholder(ids)), [setPlaceholder]);
}

/** For receipts: the placeholder comes as soon as it is known which order it stands for. */
export function useAddLastPurchasedTrip(requestState: FetchRequestState<OrderIds>): void {
  const addLastPurchasedTrip = useAddLastPurchasedTripTask();
  useEffect(() => {
    if (isSuccess(requestState)) addLastPurchasedTrip(requestState.body);
  }, [requestState, addLastPurchasedTrip]);
}
