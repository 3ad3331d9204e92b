import { showAlert } from '../../../components/dialogs/useAlertState';
import { isNetworkError } from '../../../core/http/TavoError';
import { ticketTexts } from '../ticketTexts';

/** With the backend's reason when it has sent one. In a tunnel nobody has refused anything. */
export function alertFailedRenewal(error: unknown): void {
  const isCutOff = isNetworkError(error);
  showAlert({
    title: ticketTexts(isCutOff ? 'renewal_no_network_title' : 'order_or_payment_failed_alert_title'),
    defaultText: ticketTexts(isCutOff ? 'renewal_no_network_message' : 'renew_season_ticket_failed_generic_message'),
    error,
  });
}
