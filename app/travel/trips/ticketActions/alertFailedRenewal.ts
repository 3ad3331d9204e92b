import { showAlert } from '../../../components/dialogs/useAlertState';
import { ticketTexts } from '../ticketTexts';

/** With the backend's reason when it has sent one. */
export const alertFailedRenewal = (error: unknown): void =>
  showAlert({
    title: ticketTexts('order_or_payment_failed_alert_title'),
    defaultText: ticketTexts('renew_season_ticket_failed_generic_message'),
    error,
  });
