import { useState } from 'react';
import { colors } from '../../../../components/colors';
import { DialogBox } from '../../../../components/dialogs/DialogBox';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { Text } from '../../../../design-system/Text';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isCancelled, isExpired } from '../../../../travel/trips/olderTicketRules';
import { showRenewalButton, ticketCanBeRenewed } from '../../../../travel/trips/renewal/renewalRules';
import type { RefusalKind } from '../../../../travel/trips/renewal/renewPeriodTicketAction';
import { periodTicketDetailsTexts as text } from '../periodTicketDetailsTexts';
import { handleRenewPeriodTicketFromOldApiDialogConfirmation } from './followUpRefusal';
import { formatTime } from './formatTime';
import { useRenewPeriodTicket } from './useRenewPeriodTicket';

const events = createAnalyticsEvents('RENEW_SEASON_TICKET_OLD_DETAILS');

export const hasRenewTicketBox = (ticket: Ticket) => ticketCanBeRenewed(ticket) && showRenewalButton(ticket);

/** The season ticket's end date and a button to renew it. Hidden until it can be renewed. */
export const RenewTicketBox = ({ ticket }: { ticket: Ticket }) =>
  hasRenewTicketBox(ticket) ? <Renewal ticket={ticket} /> : null;

function Renewal({ ticket }: { ticket: Ticket }) {
  const navigation = useNavigation();
  const [refusalMessage, setRefusalMessage] = useState<string>();
  const [refusal, setRefusal] = useState<RefusalKind>();
  const renewal = useRenewPeriodTicket(ticket, setRefusalMessage, setRefusal);
  const reset = () => {
    setRefusalMessage(undefined);
    setRefusal(undefined);
  };
  const renew = () => {
    events.RENEW_SEASON_TICKET_OLD_DETAILS();
    renewal.renewPeriodTicket();
  };
  return (
    <Box
      borderRadius="sm"
      marginHorizontal={3}
      marginTop={3}
      padding={3}
      gap={2}
      style={{ borderWidth: 1, borderColor: colors.blueGrey60 }}
    >
      {isCancelled(ticket) ? null : (
        <Text variant="sm" textAlign="center">
          {`${text(isExpired(ticket) ? 'expired' : 'valid_until')} ${formatTime(ticket.validTo)}`}
        </Text>
      )}
      <Button variant="primary" size="lg" isLoading={renewal.isCreatingRenewPeriodTicketOrder} onPress={renew}>
        {text('renew_period_ticket')}
      </Button>
      <DialogBox
        isVisible={Boolean(refusalMessage)}
        onClose={reset}
        header={text('renew_season_ticket_failed_title')}
        text={refusalMessage ?? ''}
        primaryButtonText={text('renew_season_ticket_redirect')}
        onPrimaryButtonPressed={() => handleRenewPeriodTicketFromOldApiDialogConfirmation(navigation, refusal, reset)}
      />
    </Box>
  );
}
