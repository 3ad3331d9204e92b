import { useSetAtom } from 'jotai';
import moment from 'moment-timezone';
import { useCallback } from 'react';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import type { TripPlaceholder } from '../ticketListItem';

const MINUTES_TO_LIVE = 30;

/** In memory only: after a restart `followAwaitedTickets` brings it back. */
export const lastPurchasedTripPlaceholderState = createAtom<TripPlaceholder | null>({
  key: GlobalStateKeys.LastPurchasedTripPlaceholder,
  default: null,
});

export const isTripPlaceholderTooOld = ({ timestamp }: Pick<TripPlaceholder, 'timestamp'>): boolean =>
  moment(timestamp).add(MINUTES_TO_LIVE, 'minutes').isBefore(moment());

type OrderIds = Partial<Pick<TripPlaceholder, 'paidOrderId' | 'dinteroOrderId' | 'enturId'>>;

export const createTripPlaceholder = ({ paidOrderId, dinteroOrderId = '', enturId }: OrderIds): TripPlaceholder => ({
  type: 'placeholder',
  timestamp: new Date().toISOString(),
  paidOrderId,
  dinteroOrderId,
  enturId,
});

export function useAddLastPurchasedTripTask() {
  const setPlaceholder = useSetAtom(lastPurchasedTripPlaceholderState);
  return useCallback((ids: OrderIds) => setPlaceholder(createTripPlaceholder(ids)), [setPlaceholder]);
}
