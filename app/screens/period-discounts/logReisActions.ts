import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';

const createLog =
  (message: string) =>
  (action: string): void =>
    remoteLogger.info(LogSource.VOVAV_REIS, message, { action });

// Logs how travellers use Oslo's rolling discount.
export const logReisPromoInfoBoxAction = createLog('reis-promo-info-box');
export const logReisPromoPopupAction = createLog('reis-promo-popup');
/** From where in the app a ticket with the discount was bought. */
export const logReisPurchaseLocationAction = createLog('reis-purchase-location');
export const logReisStatusAction = createLog('reis-status');
export const logReisSuboptimalPurchase = createLog('reis-suboptimal-purchase');
