import { NothingToShow } from '../../../../components/layout/NothingToShow';
import { Page } from '../../../../components/layout/Page';
import { useKeepFresh } from '../../../../core/lifecycle/useKeepFresh';
import { useRerenderEvery } from '../../../../core/lifecycle/useRerenderEvery';
import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { Box } from '../../../../design-system/Box';
import { DeleteOutline24Icon, EditOutline24Icon, ListOutline24Icon } from '../../../../design-system/icons';
import { isEligibleForZoneExtension } from '../../../../travel/trips/extraZonesEligibility';
import { canShowInspectionButtonForTicket } from '../../../../travel/trips/inspectionRules';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import {
  isCancellable,
  isCancelled,
  isCancelledOrExpired,
  isOutOfUse,
  isTransferable,
} from '../../../../travel/trips/olderTicketRules';
import { ticketTexts } from '../../../../travel/trips/ticketTexts';
import { useReloadActiveTripsRemotely } from '../../../../travel/trips/trips-state/activeTrips';
import { ExtraZonesButton } from '../../season-or-zone/ExtraZonesButton';
import { olderDetailsTexts as text } from '../olderDetailsTexts';
import { getCompensationAddress } from '../olderTicketAddresses';
import { periodTicketDetailsTexts as rowText } from '../periodTicketDetailsTexts';
import { TransferTicketButton } from '../TransferTicketButton';
import { ActionRow } from './ActionRow';
import { CancelledOrExpiredHeader } from './CancelledOrExpiredHeader';
import { CompensationRow } from './CompensationRow';
import { hasCancellations, isItineraryDelayedEnoughForDiscountAndCompensation } from './compensationRules';
import { DiscountAndCompensationPopupBox } from './DiscountAndCompensationPopupBox';
import { getTicketBody } from './getTicketBody';
import { getTicketHeader } from './getTicketHeader';
import { RenewTicketBox } from './RenewTicketBox';
import { TicketReferences } from './TicketReferences';
import { TicketStatusText } from './TicketStatusText';
import { useOlderInspection } from './useOlderInspection';
import { useOlderTicket } from './useOlderTicket';

export function TicketDetailsScreen() {
  const { ticket } = useRouteParams<{ ticket: Ticket }>();
  return ticket ? <Details ticket={ticket} /> : <NothingToShow />;
}

const MINUTE = 60_000;

/** Details of an older ticket: the journey with live times, and actions. */
function Details({ ticket: given }: { ticket: Ticket }) {
  const ticket = useOlderTicket(given);
  useRerenderEvery(10_000);
  const reload = useReloadActiveTripsRemotely();
  const { openInspection, sheet } = useOlderInspection(ticket);
  const [Header, Body] = [getTicketHeader(ticket), getTicketBody(ticket)];
  const { legs = [] } = ticket;
  // Travellers on the platform need to see a new track or time.
  useKeepFresh(() => (legs.length > 0 && canShowInspectionButtonForTicket(ticket) ? reload() : false), MINUTE);
  const isLateOrOff = isItineraryDelayedEnoughForDiscountAndCompensation(legs) || hasCancellations(legs);
  return (
    <Page backgroundColor="cloudy">
      {isCancelledOrExpired(ticket) ? <CancelledOrExpiredHeader isCancelled={isCancelled(ticket)} /> : null}
      <Header ticket={ticket} onTicketStateChange={reload} onInspectionClicked={openInspection} />
      {isTransferable(ticket) && !isOutOfUse(ticket) ? (
        <Box backgroundColor="white" padding={3} paddingTop={0} gap={2}>
          <TicketStatusText ticket={ticket} />
          <TransferTicketButton ticket={ticket} />
        </Box>
      ) : null}
      {Body ? <Body ticket={ticket} onTicketStateChange={reload} /> : null}
      {isLateOrOff && !isCancelled(ticket) ? (
        <DiscountAndCompensationPopupBox discountAndCompensationUrl={getCompensationAddress(ticket.orderId)} />
      ) : null}
      <RenewTicketBox ticket={ticket} />
      {isEligibleForZoneExtension(ticket) ? (
        <Box padding={3} paddingBottom={0}>
          <ExtraZonesButton isDisabled={false} />
        </Box>
      ) : null}
      <Actions ticket={ticket} />
      {sheet}
    </Page>
  );
}

function Actions({ ticket }: { ticket: Ticket }) {
  const navigation = useNavigation();
  const open = (screen: TicketsStackRoute) => () => navigation.navigate(screen, { ticket });
  return (
    <Box paddingHorizontal={3} paddingVertical={2}>
      <ActionRow
        icon={<ListOutline24Icon />}
        text={text('ticket_receipt')}
        onPress={open(TicketsStackRoute.TICKET_RECEIPT)}
      />
      {ticket.isChangeable && !isCancelledOrExpired(ticket) ? (
        <ActionRow
          icon={<EditOutline24Icon />}
          text={rowText('change_ticket')}
          onPress={open(TicketsStackRoute.CHANGE_TICKET)}
        />
      ) : null}
      {isCancellable(ticket) ? (
        <ActionRow
          icon={<DeleteOutline24Icon />}
          text={ticketTexts('ticket_details_link_cancel')}
          onPress={open(TicketsStackRoute.CANCEL_TICKET)}
        />
      ) : null}
      {isCancelled(ticket) ? null : (
        <CompensationRow ticket={ticket} openOwnForm={open(TicketsStackRoute.TICKET_REFUND)} />
      )}
      <TicketReferences ticket={ticket} />
    </Box>
  );
}
