import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { DownloadOutline24Icon } from '../../../design-system/icons';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { olderDetailsTexts as text } from './olderDetailsTexts';

/** Opens the screen that moves an older ticket to this phone. */
export function TransferTicketButton({ ticket }: { ticket: Ticket }) {
  const navigation = useNavigation();
  return (
    <Button
      variant="primary"
      size="lg"
      rightIcon={<DownloadOutline24Icon color="white" />}
      onPress={() => navigation.navigate(TicketsStackRoute.TRANSFER_TICKET, { ticket })}
    >
      {text('get_the_ticket')}
    </Button>
  );
}
