import { Page } from '../../../../components/layout/Page';
import { WebInfoBox } from '../../../../components/messages/WebInfoBox';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { Box } from '../../../../design-system/Box';
import { Link } from '../../../../design-system/Link';
import { Text } from '../../../../design-system/Text';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { getChangeAddress, getRulesAddress } from '../olderTicketAddresses';
import { changeTexts as text } from './changeTexts';
import { TicketInfoScreenHeader } from './TicketInfoScreenHeader';

/** Explains what changing an older ticket means, and links to the website where it is done. */
export function ChangeTicketScreen() {
  const { ticket } = useRouteParams<{ ticket: Ticket }>();
  if (!ticket) return null;
  return (
    <Page>
      <TicketInfoScreenHeader ticket={ticket} />
      <Box padding={4}>
        <TicketGroupInformation ticket={ticket} />
        <WebInfoBox
          url={getChangeAddress(ticket.orderId)}
          urlText={text('change_ticket_on_web_url_text')}
          infoText={text('change_ticket_on_web_info')}
        />
      </Box>
    </Page>
  );
}

const TicketGroupInformation = ({ ticket: { ticketGroup, changeTicketDescription } }: { ticket: Ticket }) => (
  <Box gap={2}>
    {ticketGroup ? (
      <Text variant="md" fontWeight="bold">
        {`${text('ticket')}: ${ticketGroup}`}
      </Text>
    ) : null}
    {changeTicketDescription ? <Text variant="md">{changeTicketDescription}</Text> : null}
    <Link variant="secondary" size="md" href={getRulesAddress()}>
      {text('refund_and_change_url_text')}
    </Link>
  </Box>
);
