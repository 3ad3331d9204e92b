import { homeMenuTexts } from '../../../core/texts/homeMenuTexts';
import { Button } from '../../../design-system/Button';

/** On the card of a ticket that another phone holds. */
export const MoveTicketButton = ({ onPress }: { onPress: () => void }) => (
  <Button variant="primary" size="sm" accessibilityLabel={homeMenuTexts('transfer_ticket_acc_label')} onPress={onPress}>
    {homeMenuTexts('get_the_ticket')}
  </Button>
);
