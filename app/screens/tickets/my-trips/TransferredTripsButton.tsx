import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { ArrowRightOutline18Icon } from '../../../design-system/icons';
import { myTripsScreenTexts } from '../myTripsScreenTexts';

const events = createAnalyticsEvents('MY_TRIPS_SHOW_TRANSFERRED_SCREEN');

export function TransferredTripsButton() {
  const navigation = useNavigation();
  const open = () => {
    events.MY_TRIPS_SHOW_TRANSFERRED_SCREEN();
    navigation.navigate(TicketsStackRoute.TRANSFERRED_TRIPS, {});
  };
  return (
    <Button variant="tertiary" rightIcon={<ArrowRightOutline18Icon />} onPress={open}>
      {myTripsScreenTexts('transferred_trips')}
    </Button>
  );
}
