import { Button } from '../../../design-system/Button';
import { ticketCardTexts } from './ticketCardTexts';

/** On the card of a ticket that another phone holds. */
export const MoveTicketButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    variant="primary"
    size="sm"
    accessibilityLabel={ticketCardTexts('transfer_ticket_acc_label')}
    onPress={onPress}
  >
    {ticketCardTexts('get_the_ticket')}
  </Button>
);
