import { useAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useMemo } from 'react';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import type { AnyPaymentMethod } from '../api/paymentRecords';

interface SelectedPaymentMethodState {
  paymentMethod?: AnyPaymentMethod | undefined;
  /** Matters for a new card only. */
  shouldStoreMethod: boolean;
  /** While true, another method can't be chosen any more. */
  isPaying: boolean;
}

const selectedPaymentMethodAtom = createAtom<SelectedPaymentMethodState>({
  key: GlobalStateKeys.SelectedPaymentMethodState,
  owner: 'traveller',
  default: { shouldStoreMethod: false, isPaying: false },
});

/** The chosen payment method, shared between the content of a screen and the pay button in its footer. */
export function useSelectedPaymentMethod() {
  const [selectedPaymentMethodState, setState] = useAtom(selectedPaymentMethodAtom);
  const operations = useMemo(
    () => ({
      setSelectedPaymentMethod: (paymentMethod: AnyPaymentMethod | undefined) =>
        setState((state) => ({ ...state, paymentMethod })),
      setShouldStorePaymentMethod: (shouldStoreMethod: boolean) =>
        setState((state) => ({ ...state, shouldStoreMethod })),
      setIsPaying: (isPaying: boolean) => setState((state) => ({ ...state, isPaying })),
      resetSelectedPaymentMethod: () => setState(RESET),
    }),
    [setState],
  );
  return { selectedPaymentMethodState, ...operations };
}
