import { useSetAtom } from 'jotai';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { bottomSnackbarStateAtom } from '../../../components/BottomSnackbar';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { DestinationOutline24Icon, EditOutline24Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { myPlacesTexts as text } from '../selectable-place/myPlacesTexts';
import type { UserPlace } from '../selectable-place/selectablePlace';
import { getMyPlaceTitle, getTitleFromType, isHomeOrWork, UserPlaceType } from '../selectable-place/userPlaceTitles';
import { MyPlacesModal, type MyPlacesScreenState } from './MyPlacesModal';
import { PlaceIconOutline24 } from './PlaceIconOutline24';
import { useMyPlaces, useReloadMyPlaces } from './useMyPlaces';
import { deleteMyPlace } from './userPlacesApi';

/** The saved places: home and work first, also while they are still missing. */
export function MyPlacesScreen() {
  const places = useMyPlaces();
  const reload = useReloadMyPlaces();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [screenState, setScreenState] = useState<MyPlacesScreenState>({ type: 'hidden' });

  const deletePlace = async (place: UserPlace) => {
    const title = getMyPlaceTitle(place);
    try {
      await deleteMyPlace(place.id);
    } catch {
      return setSnackbar({ variant: 'error', text: text('delete_error_occured')(title) });
    }
    setSnackbar({ variant: 'success', text: text('deleted_place_confirmation')(title) });
    setScreenState({ type: 'hidden' });
    reload();
  };
  return (
    <SafeAreaBox safeEdges={['bottom', 'left', 'right']} backgroundColor="white" height="100%">
      {places.state === 'loading' && <ContentLoader flex={1} justifyContent="center" />}
      {places.state === 'hasError' && (
        <StaticAlert variant="error" margin={3}>
          {text('error_loading_my_places')}
        </StaticAlert>
      )}
      {places.state === 'hasValue' && <MyPlacesList places={places.contents} onOpen={setScreenState} />}
      <MyPlacesModal
        screenState={screenState}
        onClose={() => setScreenState({ type: 'hidden' })}
        onPlacesListUpdated={reload}
        onPlaceDeleted={deletePlace}
      />
    </SafeAreaBox>
  );
}

interface MyPlacesListProps {
  places: UserPlace[];
  onOpen: (state: MyPlacesScreenState) => void;
}

function MyPlacesList({ places, onOpen }: MyPlacesListProps) {
  const change = (placeToChange: UserPlace) => onOpen({ type: 'change-place', placeToChange });
  const add = (placeTypeToAdd: UserPlaceType) => onOpen({ type: 'add-place', placeTypeToAdd });
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Box padding={3} gap={2}>
        {[UserPlaceType.HOME, UserPlaceType.WORK].map((type) => {
          const place = places.find(({ userPlaceType }) => userPlaceType === type);
          if (place) return <MyPlaceCard key={type} place={place} onPress={() => change(place)} />;
          return <MyPlaceEmptyCard key={type} type={type} onAddPlace={() => add(type)} />;
        })}
        {places
          .filter((place) => !isHomeOrWork(place))
          .map((place) => (
            <MyPlaceCard key={place.id} place={place} onPress={() => change(place)} />
          ))}
        <Button variant="secondary" size="md" onPress={() => add(UserPlaceType.CUSTOM)}>
          {text('add')}
        </Button>
      </Box>
    </ScrollView>
  );
}

interface PlaceCardProps {
  type: UserPlaceType;
  title: string;
  /** The line below the title. */
  detail: string | undefined;
  isInviting?: boolean;
  accessibilityLabel: string;
  onPress: () => void;
}

const PlaceCard = ({ type, title, detail, isInviting = false, accessibilityLabel, onPress }: PlaceCardProps) => (
  <PressableCard variant="floating" padding={2} accessibilityLabel={accessibilityLabel} onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap={2}>
      <Box
        width={52}
        height={52}
        borderRadius="xl"
        backgroundColor="seaMist"
        alignItems="center"
        justifyContent="center"
      >
        {type === UserPlaceType.CUSTOM ? <DestinationOutline24Icon /> : <PlaceIconOutline24 type={type} />}
      </Box>
      <Box flex={1}>
        <Text variant="md" fontWeight="bold" numberOfLines={1}>
          {title}
        </Text>
        {detail && (
          <Text
            variant="sm"
            numberOfLines={1}
            fontWeight={isInviting ? 'bold' : 'normal'}
            color={isInviting ? 'pine' : 'darkGrey'}
          >
            {detail}
          </Text>
        )}
      </Box>
      <EditOutline24Icon />
    </Box>
  </PressableCard>
);

function MyPlaceCard({ place, onPress }: { place: UserPlace; onPress: () => void }) {
  const title = getMyPlaceTitle(place);
  const detail = place.name === title ? undefined : place.name;
  const accessibilityLabel = `${text('my_place')}: ${[title, detail].filter(Boolean).join(', ')}`;
  return <PlaceCard type={place.userPlaceType} {...{ title, detail, accessibilityLabel, onPress }} />;
}

function MyPlaceEmptyCard({ type, onAddPlace }: { type: UserPlaceType; onAddPlace: () => void }) {
  const title = getTitleFromType(type) ?? '';
  return (
    <PlaceCard
      type={type}
      title={title}
      detail={text('press_to_add')}
      isInviting
      accessibilityLabel={text('add_place_accessibility')(title)}
      onPress={onAddPlace}
    />
  );
}
