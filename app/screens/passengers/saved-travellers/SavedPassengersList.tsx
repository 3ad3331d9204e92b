import { useEffect, useEffectEvent } from 'react';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { isEmptyArray } from '../../../core/decoding/lists';
import { hasError, hasValue, isLoading } from '../../../core/state/loadableTests';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CardColumn } from '../../../design-system/CardColumn';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { EditOutline24Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { familyAndFriendsTexts as text } from './familyAndFriendsTexts';
import { useFavoritePassengers, useLoadFavoritePassengers } from './favoritePassengers';
import { getPassengerDescription } from './getPassengerDescription';
import { FamilyAndFriendsEmptyStateIllustration, PeopleIllustration } from './PeopleIllustration';

const events = createAnalyticsEvents('PASSENGER_FAVORITES_EDIT_CLICKED', 'PASSENGER_FAVORITES_ADD_CLICKED');

interface SavedPassengersListProps {
  onEditPassenger: (passenger: Passenger) => void;
  navigateToAddEditPassengerScreen: () => void;
}

export function SavedPassengersList({ onEditPassenger, navigateToAddEditPassengerScreen }: SavedPassengersListProps) {
  const saved = useFavoritePassengers();
  const isLandscape = useIsLandscape();
  const reload = useLoadFavoritePassengers();
  // An earlier failure also left an empty list.
  const makeUpForFailure = useEffectEvent(() => {
    if (hasValue(saved) && isEmptyArray(saved.contents)) reload();
  });
  useEffect(() => makeUpForFailure(), []);
  if (isLoading(saved)) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <ContentLoader />
      </Box>
    );
  }
  if (hasError(saved)) {
    return (
      <StaticAlert variant="error" margin={3}>
        {text('fetching_family_and_friends_error')}
      </StaticAlert>
    );
  }
  if (saved.contents.length === 0) return <NobodySaved onAdd={navigateToAddEditPassengerScreen} />;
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

function NobodySaved({ onAdd }: { onAdd: () => void }) {
  const isLandscape = useIsLandscape();
  return (
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      alignSelf="center"
      gap={2}
      padding={4}
      maxWidth={isLandscape ? '60%' : undefined}
    >
      <FamilyAndFriendsEmptyStateIllustration />
      <Text variant="md" fontWeight="bold" textAlign="center" accessibilityRole="header">
        {text('travelling_with_others')}
      </Text>
      <Text variant="md" textAlign="center">
        {text('travelling_with_others_description')}
      </Text>
      <Button variant="secondary" size="lg" marginTop={2} style={{ alignSelf: 'stretch' }} onPress={onAdd}>
        {text('add')}
      </Button>
    </Box>
  );
}

interface SavedPassengerItemProps {
  passenger: Passenger;
  onEditPassenger: () => void;
}

function SavedPassengerItem({ passenger, onEditPassenger }: SavedPassengerItemProps) {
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
