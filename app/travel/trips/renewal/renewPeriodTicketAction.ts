import moment from 'moment-timezone';
import { getCodeFromErrorIfPresent, getTavoErrorMessageOrDefaultText } from '../../../core/http/TavoError';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { RenewTicketStackRoute } from '../../../core/navigation/routes/RenewTicketStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { awaitOrder } from '../../period-products/awaitOrder';
import { getOrder } from '../../period-products/periodOrders';
import { renewPeriodTicket } from '../../period-products/seasonTicketApi';
import type { Ticket } from '../olderTicket';
import { isCancelled } from '../olderTicketRules';
import { ticketTexts } from '../ticketTexts';
import { alertFailedRenewal } from './alertFailedRenewal';
import { canBeOrderedAgain } from './renewalRules';

/** Why the backend refuses to renew a ticket: the app is too old, or the ticket was sold through an older system. */
export type RefusalKind = 'oldAppVersion' | 'oldApiTicket';

const REFUSALS: Record<string, RefusalKind> = {
  PERIOD_TICKET_RENEWAL_NOT_ALLOWED_OLD_APP: 'oldAppVersion',
  PERIOD_TICKET_RENEWAL_NOT_ALLOWED: 'oldApiTicket',
};

/** The new ticket starts when the old one ends; for a cancelled ticket that is now. */
const getEnd = (ticket: Ticket): string => (isCancelled(ticket) ? moment().toISOString() : ticket.validTo);

/** Orders an older season ticket again. A refusal is passed to the caller's dialog if there is one. */
export async function renewPeriodTicketAction(
  ticket: Ticket,
  setIsBusy: (isBusy: boolean) => void,
  navigation: Navigation,
  setRefusalMessage?: (message: string) => void,
  setRefusalKind?: (kind: RefusalKind) => void,
): Promise<void> {
  if (!canBeOrderedAgain(ticket)) return;
  setIsBusy(true);
  try {
    const { productVersionCode = '', orderId, topologyReferenceCode = '', validTo } = ticket;
    const ordering = renewPeriodTicket({ productVersionCode, orderId, topologyReferenceCode, validTo });
    const order = await awaitOrder(ordering.then(({ id }) => getOrder(id)));
    if (!navigation.isFocused()) return; // the traveller has gone elsewhere meanwhile
    const params = { orderId: order.id, order, renewed: ticket, validToDateOfPreviousSeasonTicket: getEnd(ticket) };
    navigation.navigate(MainAppRoute.RENEW_TICKET_STACK, {
      screen: RenewTicketStackRoute.RENEW_TICKET_OLD_SCREEN,
      params,
    });
  } catch (error) {
    if (!navigation.isFocused()) return;
    const kind = REFUSALS[getCodeFromErrorIfPresent(error) ?? ''];
    if (kind && setRefusalMessage && setRefusalKind) {
      const defaultText = ticketTexts('renew_season_ticket_failed_generic_message');
      setRefusalMessage(getTavoErrorMessageOrDefaultText(defaultText, error));
      setRefusalKind(kind);
    } else {
      alertFailedRenewal(error);
    }
  } finally {
    setIsBusy(false);
  }
}
