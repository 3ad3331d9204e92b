import { atom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { appStore } from '../../../core/state/appStore';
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

/** For the shell: the cache that holds the periods of Stepfare can be reached from components alone. */
export function useReloadPeriodsAfterPurchase(): void {
  const purchases = useAtomValue(purchasesAtom, { store: appStore });
  const reload = useEffectEvent(useReloadStepfarePeriods());
  useEffect(() => {
    if (purchases > 0) void reload();
  }, [purchases]);
}
