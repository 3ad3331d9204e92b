import { useSetAtom } from 'jotai';
import moment from 'moment-timezone';
import { useCallback } from 'react';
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
