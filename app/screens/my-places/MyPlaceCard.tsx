import { Text } from '../../design-system/Text';
import type { UserPlace } from '../../travel/places/selectablePlace';
import { getMyPlaceTitle } from '../../travel/places/userPlaceTitles';
import { myPlacesTexts as text } from './myPlacesTexts';
import { PlaceCardLayout } from './PlaceCardLayout';

interface MyPlaceCardProps {
  place: UserPlace;
  onChangeButtonPressed: () => void;
}

export function MyPlaceCard({ place, onChangeButtonPressed }: MyPlaceCardProps) {
  const title = getMyPlaceTitle(place);
  const hasNameOfItsOwn = place.name !== title;
  return (
    <PlaceCardLayout
      type={place.userPlaceType}
      title={title}
      accessibilityLabel={`${text('my_place')}: ${hasNameOfItsOwn ? `${title}, ${place.name}` : title}`}
      onPress={onChangeButtonPressed}
    >
      {/* Keeps its space, so that all cards have the same height. */}
      <Text variant="sm" numberOfLines={1} opacity={hasNameOfItsOwn ? 1 : 0} aria-hidden={!hasNameOfItsOwn}>
        {place.name}
      </Text>
    </PlaceCardLayout>
  );
}
