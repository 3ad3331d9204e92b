import { showAlert } from '../../../components/dialogs/useAlertState';
import { isNetworkError } from '../../../core/http/TavoError';
import { ticketTexts } from '../ticketTexts';

/** Shows the backend's reason if there is one. For a network error the text doesn't speak of a refusal. */
export function alertFailedRenewal(error: unknown): void {
  const isCutOff = isNetworkError(error);
  showAlert({
    title: ticketTexts(isCutOff ? 'renewal_no_network_title' : 'order_or_payment_failed_alert_title'),
    defaultText: ticketTexts(isCutOff ? 'renewal_no_network_message' : 'renew_season_ticket_failed_generic_message'),
    error,
  });
}
