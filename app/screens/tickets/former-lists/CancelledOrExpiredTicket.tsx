import moment from 'moment-timezone';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { DashedLine } from '../../../components/layout/DashedLine';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { PressArea } from '../../../design-system/base/PressArea';
import { ArrowRightOutline18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { OperatorLogo } from '../../../travel/operators/OperatorLogo';
import { ticketCardTexts } from '../../../travel/trips/card-parts/ticketCardTexts';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isCancelled, isTaxiTrip, isTimeTicket } from '../../../travel/trips/olderTicketRules';
import { ticketTexts } from '../../../travel/trips/ticketTexts';
import { SendReceiptPanel } from '../receipt/panel/SendReceiptPanel';
import { formerListTexts as text } from './formerListTexts';
import { FromAndTo } from './TaxiTrip';
import { TicketStatus } from './TicketStatus';

const format = (time: string) => getFormattedDate(moment(time), DateFormat.WeekdayDateTimeForTables);

/** A cancelled or expired ticket, with links to its details and receipt. */
export function CancelledOrExpiredTicket({ ticket }: { ticket: Ticket }) {
  const navigation = useNavigation();
  const receipt = useDisclosure();
  if (isTaxiTrip(ticket)) return <CancelledOrExpiredTaxiTrip trip={ticket} />;
  const content = (
    <>
      <TicketStatus ticket={ticket} />
      <Box padding={3} gap={2}>
        <Box flexDirection="row" justifyContent="space-between">
          <Title ticket={ticket} otherwise={text('expired')} color="dimGrey" />
          <OperatorLogo operatorName={ticket.operator} isBusTicket={ticket.isBusTicket} style={{ maxWidth: 30 }} />
        </Box>
        <DashedLine />
        <Body ticket={ticket} />
        <Box flexDirection="row" justifyContent="space-between" alignItems="center">
          <Text variant="sm" flexShrink={1} color="dimGrey">
            {ticketCardTexts('ticket_details')}
          </Text>
          <ArrowRightOutline18Icon />
        </Box>
      </Box>
    </>
  );
  return (
    <Box>
      <PressArea
        accessibilityRole="button"
        onPress={() => navigation.navigate(TicketsStackRoute.TICKET_DETAILS, { ticket })}
      >
        {content}
      </PressArea>
      <Box padding={3} paddingTop={0} alignItems="flex-start">
        <Button variant="secondary" size="sm" onPress={receipt.onToggle} style={{ minWidth: 200 }}>
          {ticketTexts('send_receipt_title')}
        </Button>
      </Box>
      <SendReceiptPanel orderId={ticket.orderId} modalVisible={receipt.isOpen} closeModal={receipt.onClose} />
    </Box>
  );
}

const Title = ({ ticket, otherwise, color }: { ticket: Ticket; otherwise: string; color: 'darkGrey' | 'dimGrey' }) => (
  <Text variant="xl-display" fontWeight="bold" color={isCancelled(ticket) ? 'brightRed' : color}>
    {isCancelled(ticket) ? text('cancelled') : otherwise}
  </Text>
);

function Body({ ticket }: { ticket: Ticket }) {
  const { cancelledAt, validTo, zoneInfo, receipt } = ticket;
  const end = `${text('ticket_expired_at')} ${format(validTo)}`;
  if (isTimeTicket(ticket)) {
    return (
      <Box>
        <Text variant="md" fontWeight="bold">
          {receipt?.mainProductDescription}
        </Text>
        {zoneInfo ? (
          <Text variant="md" color="dimGrey">
            {zoneInfo}
          </Text>
        ) : null}
        <Text variant="sm" color="dimGrey">
          {end}
        </Text>
      </Box>
    );
  }
  const cancellation = cancelledAt ? `${text('ticket_cancelled_at')} ${format(cancelledAt)}` : undefined;
  const line = isCancelled(ticket) ? cancellation : end;
  return (
    <Box>
      <FromAndTo from={ticket.stationFrom} to={ticket.stationTo} />
      {line ? (
        <Text variant="sm" color="dimGrey">
          {line}
        </Text>
      ) : null}
    </Box>
  );
}

const CancelledOrExpiredTaxiTrip = ({ trip }: { trip: Ticket }) => (
  <Box>
    <TicketStatus ticket={trip} />
    <Box padding={3} gap={2}>
      <Title ticket={trip} otherwise={text('completed')} color="darkGrey" />
      <DashedLine />
      <FromAndTo from={trip.stationFrom} to={trip.stationTo} />
      <Text variant="sm" color="dimGrey" style={{ textTransform: 'capitalize' }}>
        {format(trip.validFrom)}
      </Text>
      <Text variant="sm" color="dimGrey">
        {trip.operatorDisplayName}
      </Text>
    </Box>
  </Box>
);
