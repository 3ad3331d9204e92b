import { useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import type { Ticket } from '../olderTicket';
import { showRenewButtonSeasonTicket, showRenewButtonSeasonTrip } from '../renewal/renewalRules';
import { renewPeriodTicketAction } from '../renewal/renewPeriodTicketAction';
import { renewSeasonTicketAction } from '../renewal/renewSeasonTicketAction';
import type { Trip } from '../trip';
import { CardControls } from './CardControls';
import { ticketCardTexts } from './ticketCardTexts';

const events = createAnalyticsEvents('RENEW_SEASON_TICKET_HOME_SCREEN');

/** Shown below the card of an ended season ticket; null for other tickets. */
export const RenewTicketAction = ({ trip }: { trip: Trip }) =>
  showRenewButtonSeasonTrip(trip) ? (
    <CardControls>
      <RenewTicketButton trip={trip} />
    </CardControls>
  ) : null;

/** Shown on the card of a season ticket that has ended. */
export function RenewTicketButton({ trip }: { trip: Trip }) {
  const navigation = useNavigation();
  const [isBusy, setIsBusy] = useState(false);
  const renew = () => {
    renewSeasonTicketAction(trip, navigation, setIsBusy);
    events.RENEW_SEASON_TICKET_HOME_SCREEN();
  };
  return (
    <Button variant="tertiary" size="sm" isLoading={isBusy} onPress={renew}>
      {ticketCardTexts('repeat_purchase')}
    </Button>
  );
}

/** Like `RenewTicketAction`, for older tickets. */
export const RenewTicketButtonOld = ({ ticket }: { ticket: Ticket }) =>
  showRenewButtonSeasonTicket(ticket) ? (
    <CardControls>
      <RenewalButton ticket={ticket} />
    </CardControls>
  ) : null;

function RenewalButton({ ticket }: { ticket: Ticket }) {
  const navigation = useNavigation();
  const [isBusy, setIsBusy] = useState(false);
  const renew = () => {
    renewPeriodTicketAction(ticket, setIsBusy, navigation);
    events.RENEW_SEASON_TICKET_HOME_SCREEN();
  };
  return (
    <Button variant="tertiary" size="md" isLoading={isBusy} onPress={renew}>
      {ticketCardTexts('repeat_purchase')}
    </Button>
  );
}
