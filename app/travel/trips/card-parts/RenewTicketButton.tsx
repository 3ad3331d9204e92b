import { useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { renewSeasonTicketAction } from '../renewal/renewSeasonTicketAction';
import type { Trip } from '../trip';
import { ticketCardTexts } from './ticketCardTexts';

const events = createAnalyticsEvents('RENEW_SEASON_TICKET_HOME_SCREEN');

/** On the card of a season ticket that has ended. */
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
