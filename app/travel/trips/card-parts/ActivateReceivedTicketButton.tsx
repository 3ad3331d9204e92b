import { Button } from '../../../design-system/Button';
import { startTicketNowAction } from '../start-now/startTicketNowAction';
import { useStartTicketNow } from '../start-now/useStartTicketNow';
import { ticketTexts } from '../ticketTexts';
import type { Trip } from '../trip';

/** Starts a ticket that somebody else has sent. */
export function ActivateReceivedTicketButton({ trip }: { trip: Trip }) {
  const { isLoadingTicket, setLoadingTicket, onStartTicketValidity } = useStartTicketNow(trip);
  return (
    <Button
      variant="primary"
      size="sm"
      isLoading={isLoadingTicket}
      onPress={() => startTicketNowAction(trip, setLoadingTicket, onStartTicketValidity)}
    >
      {ticketTexts('start_ticket')}
    </Button>
  );
}
