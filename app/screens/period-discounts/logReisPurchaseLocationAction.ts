import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';

/** From where in the app a ticket with the rolling discount of Oslo was bought. */
export const logReisPurchaseLocationAction = (action: string): void =>
  remoteLogger.info(LogSource.VOVAV_REIS, 'reis-purchase-location', { action });
