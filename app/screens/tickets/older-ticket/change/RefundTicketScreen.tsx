import { Page } from '../../../../components/layout/Page';
import { WebInfoBox } from '../../../../components/messages/WebInfoBox';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { addMediumBoldToMarkedText } from '../../../../design-system/addMediumBoldToMarkedText';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { getCompensationAddress } from '../olderTicketAddresses';
import { changeTexts as text } from './changeTexts';
import { TicketInfoScreenHeader } from './TicketInfoScreenHeader';

/** Explains when a delay gives money back, and where to claim it. */
export function RefundTicketScreen() {
  const { ticket } = useRouteParams<{ ticket: Ticket }>();
  if (!ticket) return null;
  return (
    <Page>
      <TicketInfoScreenHeader ticket={ticket} />
      <Box padding={4}>
        <Text variant="md">{addMediumBoldToMarkedText(text('compensation_and_discount_info_text_no'))}</Text>
        <WebInfoBox
          url={getCompensationAddress(ticket.orderId)}
          urlText={text('compensation_and_discount_scheme_url_text_no')}
        />
      </Box>
    </Page>
  );
}
