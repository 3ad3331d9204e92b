import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { askForNewLogin } from '../../../core/session/loginState';
import { sendReceipt } from '../api/ticketActionsApi';

const events = createAnalyticsEvents('SENT_RECEIPT');

/** Sends the receipt and tells whether that worked. Undefined if the traveller is asked to sign in again first. */
export async function mailReceipt(orderId: string, email: string): Promise<boolean | undefined> {
  try {
    await sendReceipt(orderId, email);
    events.SENT_RECEIPT();
    return true;
  } catch (error) {
    // Without the order's id, with which anybody can claim the ticket.
    remoteLogger.error(LogSource.TICKETS, 'Klarte ikke å sende kvittering for ordre', error);
    return askForNewLogin(error) ? undefined : false;
  }
}
