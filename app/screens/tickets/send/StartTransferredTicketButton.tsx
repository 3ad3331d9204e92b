import { colors } from '../../../components/colors';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { startTicketNowAction } from '../../../travel/trips/start-now/startTicketNowAction';
import { ticketTexts } from '../../../travel/trips/ticketTexts';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { sendTicketTexts as text } from './sendTicketTexts';

interface StartTransferredTicketButtonProps {
  trip: SeasonOrZoneTrip;
  onStartTicketValidity: () => void;
  setLoadingTicket: (isLoading: boolean) => void;
  isLoadingTicket: boolean;
}

/** Starts a ticket that was received from another traveller. */
export const StartTransferredTicketButton = ({
  trip,
  onStartTicketValidity,
  setLoadingTicket,
  isLoadingTicket,
}: StartTransferredTicketButtonProps) => (
  <Box borderRadius="sm" padding={2} gap={2} style={{ borderWidth: 1, borderColor: colors.blueGrey60 }}>
    <Text variant="md" fontWeight="bold" textAlign="center">
      {text('received_ticket')}
    </Text>
    <Button
      variant="primary"
      size="md"
      isLoading={isLoadingTicket}
      onPress={() => startTicketNowAction(trip, setLoadingTicket, onStartTicketValidity)}
    >
      {ticketTexts('start_ticket')}
    </Button>
    <Text variant="sm" textAlign="center">
      {text('activate_before')}
    </Text>
  </Box>
);
