import { Button } from '../../../design-system/Button';
import { ticketCardTexts } from './ticketCardTexts';

/** Shown on the card of a ticket that is on another phone. */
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
