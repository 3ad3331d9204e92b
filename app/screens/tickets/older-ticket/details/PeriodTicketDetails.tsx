import moment from 'moment-timezone';
import { NothingToShow } from '../../../../components/layout/NothingToShow';
import { Page } from '../../../../components/layout/Page';
import { BASE_SHADOW_STYLES } from '../../../../components/styles';
import { useRerenderEvery } from '../../../../core/lifecycle/useRerenderEvery';
import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { Box } from '../../../../design-system/Box';
import { DeleteOutline24Icon, EditOutline24Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import { getStationsOrZones } from '../../../../travel/trips/card-parts/olderTicketLines';
import { PeriodTicketConnections } from '../../../../travel/trips/card-parts/PeriodTicketConnections';
import { canShowInspectionButtonForTicket } from '../../../../travel/trips/inspectionRules';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import {
  isCancellable,
  isCancelled,
  isCancelledOrExpired,
  isExpired,
  isPeriodTicketBus,
  isTransferable,
} from '../../../../travel/trips/olderTicketRules';
import { ticketTexts } from '../../../../travel/trips/ticketTexts';
import { useReloadActiveTripsRemotely } from '../../../../travel/trips/trips-state/activeTrips';
import { InspectionPill } from '../../former-lists/InspectionPill';
import { SendReceipt } from '../../receipt/SendReceipt';
import { olderDetailsTexts as text } from '../olderDetailsTexts';
import { periodTicketDetailsTexts as rowText } from '../periodTicketDetailsTexts';
import { TransferTicketButton } from '../TransferTicketButton';
import { ActionRow } from './ActionRow';
import { CompensationRow } from './CompensationRow';
import { formatTime } from './formatTime';
import { PeriodTicketTitleWithCountdown } from './PeriodTicketTitleWithCountdown';
import { hasRenewTicketBox, RenewTicketBox } from './RenewTicketBox';
import { TicketReferences } from './TicketReferences';
import { TicketStatusText } from './TicketStatusText';
import { useOlderInspection } from './useOlderInspection';
import { useOlderTicket } from './useOlderTicket';

export function PeriodTicketDetails() {
  const { ticket } = useRouteParams<{ ticket: Ticket }>();
  return ticket ? <Details ticket={ticket} /> : <NothingToShow />;
}

function Details({ ticket: given }: { ticket: Ticket }) {
  const ticket = useOlderTicket(given);
  useRerenderEvery(10_000);
  const { openInspection, sheet } = useOlderInspection(ticket);
  return (
    <Page backgroundColor="cloudy">
      <TicketDetails ticket={ticket} onInspectionClicked={openInspection} />
      <RenewTicketBox ticket={ticket} />
      <Actions ticket={ticket} />
      {sheet}
    </Page>
  );
}

/** Otherwise, the renewal box already shows the validity. */
const hasOwnValidityLine = (ticket: Ticket) =>
  !hasRenewTicketBox(ticket) ||
  isPeriodTicketBus(ticket) ||
  isCancelled(ticket) ||
  moment(ticket.validFrom).isAfter(moment());

function getValidityText(ticket: Ticket): string {
  const { validFrom, validTo } = ticket;
  if (isCancelled(ticket)) return text('cancelled');
  if (moment(validFrom).isAfter(moment())) return `${text('starts')} ${formatTime(validFrom)}`;
  return `${rowText(isExpired(ticket) ? 'expired' : 'valid_until')} ${formatTime(validTo)}`;
}

/** Area, passenger and validity. */
function TicketDetails({ ticket, onInspectionClicked }: { ticket: Ticket; onInspectionClicked: () => void }) {
  const reload = useReloadActiveTripsRemotely();
  return (
    <Box backgroundColor="white" padding={3} gap={2} style={BASE_SHADOW_STYLES}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={2}>
        <Text variant="sm" flexShrink={1}>
          {ticket.operatorDisplayName}
        </Text>
        {canShowInspectionButtonForTicket(ticket) ? <InspectionPill onPress={onInspectionClicked} /> : null}
      </Box>
      <PeriodTicketTitleWithCountdown ticket={ticket} onTicketStateChange={reload} />
      <Box>
        <Text variant="md">{getStationsOrZones(ticket).replace('–', '—')}</Text>
        <Text variant="md">{ticket.receipt?.mainProductDescription}</Text>
        <PeriodTicketConnections ticket={ticket} textStyle="medium" />
        <Text variant="md">{ticket.passengerCategoryDescription}</Text>
      </Box>
      {hasOwnValidityLine(ticket) ? (
        <Text variant="md" fontWeight="bold">
          {getValidityText(ticket)}
        </Text>
      ) : null}
      {isTransferable(ticket) ? (
        <>
          <TicketStatusText ticket={ticket} />
          <TransferTicketButton ticket={ticket} />
        </>
      ) : null}
    </Box>
  );
}

function Actions({ ticket }: { ticket: Ticket }) {
  const navigation = useNavigation();
  const open = (screen: TicketsStackRoute) => () => navigation.navigate(screen, { ticket });
  return (
    <Box paddingHorizontal={3} paddingVertical={2}>
      <SendReceipt orderId={ticket.orderId} />
      {isCancellable(ticket) ? (
        <ActionRow
          icon={<DeleteOutline24Icon />}
          text={ticketTexts('ticket_details_link_cancel')}
          onPress={open(TicketsStackRoute.CANCEL_TICKET)}
        />
      ) : null}
      {ticket.isChangeable && !isCancelledOrExpired(ticket) ? (
        <ActionRow
          icon={<EditOutline24Icon />}
          text={rowText('change_ticket')}
          onPress={open(TicketsStackRoute.CHANGE_TICKET)}
        />
      ) : null}
      <CompensationRow ticket={ticket} />
      <TicketReferences ticket={ticket} />
    </Box>
  );
}
