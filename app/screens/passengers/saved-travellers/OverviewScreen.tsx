import { ScrollView } from 'react-native';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { EditOutline24Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import type { Passenger } from '../passenger/Passenger';
import { useFavoritePassengers } from '../planner-passengers/favoritePassengers';
import { familyAndFriendsTexts as text } from './familyAndFriendsTexts';
import { getPassengerDescription } from './getPassengerDescription';

const analyticsEvents = createAnalyticsEvents('PASSENGER_FAVORITES_EDIT_CLICKED', 'PASSENGER_FAVORITES_ADD_CLICKED');

/** The people whom the traveller often takes along. */
export function OverviewScreen() {
  const navigation = useNavigation();
  const openForm = (passenger?: Passenger) =>
    navigation.navigate(MenuStackRoute.ADD_EDIT_PASSENGER_SCREEN, { passenger });
  return (
    <SafeAreaBox safeEdges={['bottom', 'left', 'right']} backgroundColor="white" height="100%">
      <ScrollView>
        <SavedPassengersList onEditPassenger={openForm} navigateToAddEditPassengerScreen={() => openForm()} />
      </ScrollView>
    </SafeAreaBox>
  );
}

interface SavedPassengersListProps {
  onEditPassenger: (passenger: Passenger) => void;
  navigateToAddEditPassengerScreen: () => void;
}

function SavedPassengersList({ onEditPassenger, navigateToAddEditPassengerScreen }: SavedPassengersListProps) {
  const saved = useFavoritePassengers();
  if (saved.state === 'loading') return <ContentLoader padding={4} />;
  if (saved.state === 'hasError') {
    return (
      <StaticAlert variant="error" margin={3}>
        {text('fetching_family_and_friends_error')}
      </StaticAlert>
    );
  }
  if (saved.contents.length === 0) {
    return (
      <Box padding={4} gap={2} alignItems="center">
        <Text variant="md" fontWeight="bold" textAlign="center">
          {text('travelling_with_others')}
        </Text>
        <Text variant="sm" textAlign="center">
          {text('travelling_with_others_description')}
        </Text>
        <Button variant="secondary" size="lg" onPress={navigateToAddEditPassengerScreen}>
          {text('add')}
        </Button>
      </Box>
    );
  }
  return (
    <Box padding={3} gap={2}>
      {saved.contents.map((passenger) => (
        <SavedPassengerItem
          key={passenger.id}
          passenger={passenger}
          onPress={() => {
            onEditPassenger(passenger);
            analyticsEvents.PASSENGER_FAVORITES_EDIT_CLICKED();
          }}
        />
      ))}
      <Button
        variant="secondary"
        size="md"
        onPress={() => {
          navigateToAddEditPassengerScreen();
          analyticsEvents.PASSENGER_FAVORITES_ADD_CLICKED();
        }}
      >
        {text('add')}
      </Button>
    </Box>
  );
}

const SavedPassengerItem = ({ passenger, onPress }: { passenger: Passenger; onPress: () => void }) => (
  <PressableCard
    variant="floating"
    padding={2}
    accessibilityLabel={`${text('edit_fellow_traveller')} ${passenger.displayName}, ${getPassengerDescription(passenger)}`}
    onPress={onPress}
  >
    <Box flexDirection="row" alignItems="center">
      <Box flex={1}>
        <Text variant="md" fontWeight="bold">
          {passenger.displayName}
        </Text>
        <Text variant="sm">{getPassengerDescription(passenger)}</Text>
      </Box>
      <EditOutline24Icon />
    </Box>
  </PressableCard>
);
