import { atom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { appStore } from '../../../core/state/appStore';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { getRollingDiscountStatusSelector } from '../../period-discounts/rollingDiscountState';
import { useReloadStepfarePeriods } from '../../period-discounts/useStepfarePeriods';
import { forceReloadActiveTrips } from '../trips-state/activeTrips';

const purchasesAtom = atom(0);

/** Call this after every purchase: it reloads trips and the discounts that depend on purchases. */
export function reloadAfterPurchase(): void {
  forceReloadActiveTrips();
  appStore.set(getRollingDiscountStatusSelector);
  appStore.set(purchasesAtom, (count) => count + 1);
}

/**
 * Used once, in the shell, because the cache of Stepfare periods can only be reached from components. Also reloads
 * after a change of region, as the cached periods may be old.
 */
export function useReloadPeriods(): void {
  const purchases = useAtomValue(purchasesAtom, { store: appStore });
  const occasion = `${purchases} ${useIsAppRegionSweden()}`;
  const last = useRef(occasion);
  const reload = useEffectEvent(useReloadStepfarePeriods());
  useEffect(() => {
    if (last.current === occasion) return;
    last.current = occasion;
    void reload();
  }, [occasion]);
}
