import { atom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { appStore } from '../../../core/state/appStore';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { getRollingDiscountStatusSelector } from '../../period-discounts/rollingDiscountState';
import { useReloadStepfarePeriods } from '../../period-discounts/useStepfarePeriods';
import { forceReloadActiveTrips } from '../trips-state/activeTrips';

const purchasesAtom = atom(0);

/** However its payment came to be known, a purchase changes the trips, and the discounts that grow with what is bought. */
export function reloadAfterPurchase(): void {
  forceReloadActiveTrips();
  appStore.set(getRollingDiscountStatusSelector);
  appStore.set(purchasesAtom, (count) => count + 1);
}

/**
 * For the shell: the cache that holds the periods of Stepfare can be reached from components alone. Whoever comes back to a region
 * would find those of their last visit.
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
