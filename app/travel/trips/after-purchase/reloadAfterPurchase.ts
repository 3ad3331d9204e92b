import { appStore } from '../../../core/state/appStore';
import { getRollingDiscountStatusSelector } from '../../period-discounts/rollingDiscountState';
import { forceReloadActiveTrips } from '../trips-state/activeTrips';

/** However its payment came to be known, a purchase changes the trips, and the discounts that grow with what is bought. */
export function reloadAfterPurchase(): void {
  forceReloadActiveTrips();
  appStore.set(getRollingDiscountStatusSelector);
}
