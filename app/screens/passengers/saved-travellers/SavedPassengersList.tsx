/*
 * Shows the saved travellers as cards that open for editing, with a button for adding another. The
 * state from useFavoritePassengers decides what is rendered: a loader, a failure message with a
 * retry, an invitation to add someone, or the list itself. Neither navigation nor changes to
 * travellers happen here, as both actions go out through callbacks from the parent. A press on a
 * card or on the button below the list is reported to analytics first and then handed on.
 */
import { EmptyScreen } from '../../../components/layout/EmptyScreen';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { hasError, isLoading } from '../../../core/remoteData/LocalLoadable';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CardColumn } from '../../../design-system/CardColumn';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { EditOutline24Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { familyAndFriendsTexts as text } from './familyAndFriendsTexts';
import { getPassengerDescription } from './getPassengerDescription';
import { FamilyAndFriendsEmptyStateIllustration, PeopleIllustration } from './PeopleIllustration';
import { useFavoritePassengers, useLoadFavoritePassengers } from './savedTravellers';

const events = createAnalyticsEvents('PASSENGER_FAVORITES_EDIT_CLICKED', 'PASSENGER_FAVORITES_ADD_CLICKED');

interface SavedPassengersListProps {
  onEditPassenger: (passenger: Passenger) => void;
  navigateToAddEditPassengerScreen: () => void;
}

export function SavedPassengersList({ onEditPassenger, navigateToAddEditPassengerScreen }: SavedPassengersListProps) {
  const saved = useFavoritePassengers();
  const isLandscape = useIsLandscape();
  const reload = useLoadFavoritePassengers();
  // The hooks above have to run before this first return, since React needs the same hooks in the
  // same order on every render. Loading and failure are dealt with before contents is read,
  // because the code below relies on a loaded list.
  if (isLoading(saved)) return <ContentLoader flex={1} justifyContent="center" />;
  if (hasError(saved)) {
    return <LoadFailure message={text('fetching_family_and_friends_error')} onRetry={reload} padding={3} />;
  }
  // An empty list is a successful answer and not a failure, so it gets an explanation and an add
  // button instead of an empty column.
  if (saved.contents.length === 0) {
    return (
      <EmptyScreen
        illustration={<FamilyAndFriendsEmptyStateIllustration />}
        heading={text('travelling_with_others')}
        text={text('travelling_with_others_description')}
        buttonText={text('add')}
        onPress={navigateToAddEditPassengerScreen}
      />
    );
  }
  // The illustration spans the full width, so it is dropped in landscape, where height is scarce.
  return (
    <>
      {isLandscape ? null : <PeopleIllustration width="100%" />}
      <Box padding={3} gap={2}>
        <CardColumn>
          {saved.contents.map((passenger) => (
            <SavedPassengerItem
              key={passenger.id}
              passenger={passenger}
              onEditPassenger={() => {
                events.PASSENGER_FAVORITES_EDIT_CLICKED();
                onEditPassenger(passenger);
              }}
            />
          ))}
        </CardColumn>
        <Button
          variant="secondary"
          size="md"
          marginTop={1}
          onPress={() => {
            events.PASSENGER_FAVORITES_ADD_CLICKED();
            navigateToAddEditPassengerScreen();
          }}
        >
          {text('add')}
        </Button>
      </Box>
    </>
  );
}

interface SavedPassengerItemProps {
  passenger: Passenger;
  /**
   * Takes no argument, unlike the list's prop of the same name: the list has already bound the
   * passenger.
   */
  onEditPassenger: () => void;
}

function SavedPassengerItem({ passenger, onEditPassenger }: SavedPassengerItemProps) {
  // Computed once, because both the visible line and the accessibility label use it.
  const description = getPassengerDescription(passenger);
  return (
    <PressableCard
      variant="floating"
      padding={2}
      accessibilityLabel={`${text('edit_fellow_traveller')} ${passenger.displayName ?? ''}, ${description}`}
      onPress={onEditPassenger}
    >
      <Box flexDirection="row" alignItems="center" gap={1}>
        <Box flex={1}>
          <Text variant="md" fontWeight="bold">
            {passenger.displayName}
          </Text>
          <Text variant="sm">{description}</Text>
        </Box>
        <EditOutline24Icon />
      </Box>
    </PressableCard>
  );
}
