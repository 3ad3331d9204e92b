import { atom, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { toLoadable, useLoadable } from '../../../core/state/useLoadable';
import { canOpenVipps } from '../../../core/vipps/vippsLinks';
import { getPaymentMethodsEntur } from '../api/paymentApi';
import { type AnyPaymentMethod, isVipps } from '../api/paymentRecords';
import { sortMethods } from '../paymentRules';
import { getIsVippsLastUsedPaymentMethod } from './lastUsedVipps';

/** Changing this value reloads the payment methods. */
const refetchAtom = createAtom({ key: GlobalStateKeys.PaymentMethodsRefetch, owner: 'phone', default: 0 });

const paymentMethodsAtom = atom(async (get): Promise<AnyPaymentMethod[]> => {
  get(refetchAtom);
  if (!get(userIdAtom)) return [];
  const { storedPaymentMethods, paymentMethods } = await getPaymentMethodsEntur();
  const hasVipps = await canOpenVipps();
  const isVippsFirst = hasVipps && (await getIsVippsLastUsedPaymentMethod());
  const usable = [...storedPaymentMethods, ...paymentMethods].filter((method) => hasVipps || !isVipps(method));
  return sortMethods(usable, isVippsFirst);
});
paymentMethodsAtom.debugLabel = GlobalStateKeys.PaymentMethodsEntur;

/** The ways in which the signed-in traveller can pay, in the order in which they are offered. */
export const usePaymentMethodsEntur = () => useLoadable(paymentMethodsAtom);

/** Loads the payment methods while the order is still being made. */
export const preloadPaymentMethods = (): void => void appStore.get(toLoadable(paymentMethodsAtom));

export function usePaymentMethodsRefetch(): () => void {
  const setCount = useSetAtom(refetchAtom);
  return useCallback(() => setCount((count) => count + 1), [setCount]);
}
