import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TicketsStackRoute as Route } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { DeleteCircleOutline24Icon, HistoryOutline24Icon, ShareOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { LadderfareList } from '../../period-discounts/cards/LadderfareList';
import { myTripsScreenTexts } from '../myTripsScreenTexts';
import { PickupCodeContainer } from '../receive/PickupCodeContainer';
import { formerListTexts as text } from './formerListTexts';
import { ListNavigationButton } from './ListNavigationButton';

const events = createAnalyticsEvents(
  'MY_TRIPS_SHOW_COMPLETED_SCREEN',
  'MY_TRIPS_SHOW_CANCELLED_SCREEN',
  'MY_TRIPS_SHOW_TRANSFERRED_SCREEN',
);

interface FooterProps {
  /** When the list was last updated; empty before the first time. */
  updated: string;
  showNavigationButtons: boolean;
}

/** Links to the other lists of tickets. */
export function Footer({ updated, showNavigationButtons }: FooterProps) {
  const navigation = useNavigation();
  const open = (track: () => void, route: Route) => () => {
    track();
    navigation.navigate(route, {});
  };
  return (
    <Box paddingHorizontal={3} gap={2}>
      <PickupCodeContainer />
      {showNavigationButtons ? <LadderfareList showExpired /> : null}
      {showNavigationButtons ? (
        <Box>
          <ListNavigationButton
            title={text('completed_trips')}
            icon={<HistoryOutline24Icon />}
            onPress={open(events.MY_TRIPS_SHOW_COMPLETED_SCREEN, Route.COMPLETED_TRIPS)}
          />
          <ListNavigationButton
            title={text('cancelled_trips')}
            icon={<DeleteCircleOutline24Icon />}
            onPress={open(events.MY_TRIPS_SHOW_CANCELLED_SCREEN, Route.CANCELLED_TRIPS)}
          />
          <ListNavigationButton
            title={myTripsScreenTexts('transferred_trips')}
            icon={<ShareOutline24Icon />}
            onPress={open(events.MY_TRIPS_SHOW_TRANSFERRED_SCREEN, Route.TRANSFERRED_TRIPS)}
          />
        </Box>
      ) : null}
      {updated ? (
        <Text variant="sm" textAlign="center">{`${myTripsScreenTexts('last_updated')} ${updated}`}</Text>
      ) : null}
    </Box>
  );
}
