import { Page } from '../../components/layout/Page';
import { useHomeScreenSettingsContext } from '../../core/home-settings/useHomeScreenSettingsContext';
import { Button } from '../../design-system/Button';
import { CardColumn } from '../../design-system/CardColumn';
import { StaticAlert } from '../../design-system/StaticAlert';
import type { UserPlace } from '../../travel/places/selectablePlace';
import { isHomeOrWork, UserPlaceType } from '../../travel/places/userPlaceTitles';
import { MyPlaceCard } from './MyPlaceCard';
import { MyPlaceEmptyCard } from './MyPlaceEmptyCard';
import { myPlacesTexts as text } from './myPlacesTexts';

interface MyPlacesListProps {
  places: UserPlace[];
  navigateToChangePlaceScreen: (place: UserPlace) => void;
  navigateToAddPlaceScreen: (type: UserPlaceType) => void;
}

/** Home and work come first, even if they aren't saved yet. */
export function MyPlacesList({ places, navigateToChangePlaceScreen, navigateToAddPlaceScreen }: MyPlacesListProps) {
  const { isMyPlacesVisible } = useHomeScreenSettingsContext().settingsState;
  const drawCard = (place: UserPlace) => (
    <MyPlaceCard key={place.id} place={place} onChangeButtonPressed={() => navigateToChangePlaceScreen(place)} />
  );
  const drawSlot = (type: 'HOME' | 'WORK') => {
    const place = places.find(({ userPlaceType }) => userPlaceType === type);
    if (place) return drawCard(place);
    return <MyPlaceEmptyCard key={type} type={type} onAddPlace={() => navigateToAddPlaceScreen(type)} />;
  };
  return (
    <Page padding={3} gap={2} showsVerticalScrollIndicator={false}>
      {isMyPlacesVisible ? null : (
        <StaticAlert variant="info">{text('my_places_not_visible_on_homescreen')}</StaticAlert>
      )}
      <CardColumn>
        {[drawSlot(UserPlaceType.HOME), drawSlot(UserPlaceType.WORK)]}
        {places.filter((place) => !isHomeOrWork(place)).map(drawCard)}
      </CardColumn>
      <Button
        variant="secondary"
        size="md"
        marginTop={1}
        onPress={() => navigateToAddPlaceScreen(UserPlaceType.CUSTOM)}
      >
        {text('add')}
      </Button>
    </Page>
  );
}
