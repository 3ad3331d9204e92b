import { Text } from '../../design-system/Text';
import { getTitleFromType } from '../../travel/places/userPlaceTitles';
import { myPlacesTexts as text } from './myPlacesTexts';
import { PlaceCardLayout } from './PlaceCardLayout';

interface MyPlaceEmptyCardProps {
  type: 'HOME' | 'WORK';
  onAddPlace: () => void;
}

/** A placeholder card for the traveller's home or workplace. */
export function MyPlaceEmptyCard({ type, onAddPlace }: MyPlaceEmptyCardProps) {
  const title = getTitleFromType(type) ?? '';
  return (
    <PlaceCardLayout
      type={type}
      title={title}
      accessibilityLabel={text('add_place_accessibility')(title)}
      onPress={onAddPlace}
    >
      <Text variant="sm" fontWeight="bold" color="pine">
        {text('press_to_add')}
      </Text>
    </PlaceCardLayout>
  );
}
