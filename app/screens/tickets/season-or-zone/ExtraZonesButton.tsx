import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Button } from '../../../design-system/Button';
import { useNavigateToExtraZonesScreen } from '../../../travel/trips/useNavigateToExtraZonesScreen';
import { myTripsScreenTexts } from '../myTripsScreenTexts';

const events = createAnalyticsEvents('MY_TRIPS_EXTRA_ZONES_BUTTON');

export function ExtraZonesButton({ isDisabled }: { isDisabled: boolean }) {
  const navigateToExtraZonesScreen = useNavigateToExtraZonesScreen();
  const open = () => {
    navigateToExtraZonesScreen();
    events.MY_TRIPS_EXTRA_ZONES_BUTTON();
  };
  return (
    <Button variant="tertiary" size="md" isDisabled={isDisabled} onPress={open}>
      {myTripsScreenTexts('buy_extension_ticket')}
    </Button>
  );
}
