import { useEffect } from 'react';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../../design-system/Box';
import { Heading } from '../../../../design-system/Heading';
import { Link } from '../../../../design-system/Link';
import { Text } from '../../../../design-system/Text';
import { buildSettings } from '../../../../platform/buildSettings';
import { cancelTicketTexts as text } from './cancelTicketTexts';

const events = createAnalyticsEvents('SHOW_CANCEL_TICKET_FOR_KLIPPET_BILLETT');
const address = buildSettings.APP_FEEDBACK_EMAIL;

/** Explains that a scanned ticket gives no refund, and whom to contact if the scan is a mistake. */
export function ScannedTicketNotRefundable({ ticketId }: { ticketId: string }) {
  useEffect(() => events.SHOW_CANCEL_TICKET_FOR_KLIPPET_BILLETT({ ticketId }), [ticketId]);
  return (
    <Box padding={4} gap={2}>
      <Heading variant="xl-display" fontWeight="bold">
        {text('cancel_ticket_not_possible_header')}
      </Heading>
      <Text variant="md">{text('cancel_ticket_not_possible_body')}</Text>
      <Text variant="md">{text('cancel_ticket_not_possible_contact')}</Text>
      <Link variant="primary" size="md" isExternal={false} href={`mailto:${address}?subject=Klippet%20billett`}>
        {address}
      </Link>
    </Box>
  );
}
