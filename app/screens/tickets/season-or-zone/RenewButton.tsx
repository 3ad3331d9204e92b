import { useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { renewSeasonTicketAction } from '../../../travel/trips/renewal/renewSeasonTicketAction';
import type { Trip } from '../../../travel/trips/trip';
import { myTripsScreenTexts } from '../myTripsScreenTexts';

const events = createAnalyticsEvents('RENEW_SEASON_TICKET_NEW_DETAILS');

interface RenewButtonProps {
  trip: Trip;
  navigation: Navigation;
  isDisabled: boolean;
}

export function RenewButton({ trip, navigation, isDisabled }: RenewButtonProps) {
  const [isLoading, setIsLoading] = useState(false);
  const renew = () => {
    events.RENEW_SEASON_TICKET_NEW_DETAILS();
    renewSeasonTicketAction(trip, navigation, setIsLoading);
  };
  return (
    <Button variant="primary" size="lg" isLoading={isLoading} isDisabled={isDisabled} onPress={renew}>
      {myTripsScreenTexts('renew_season_ticket')}
    </Button>
  );
}
