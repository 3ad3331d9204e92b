import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { useTheme } from '../../../design-system/OrbelProvider';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import { useLocationAuthorization } from '../../../travel/places/position/locationPermission';
import type { UserPlace } from '../../../travel/places/selectablePlace';
import { getMyPlaceTitle } from '../../../travel/places/userPlaceTitles';
import { getAccessibilityLabel, getDescription, getIllustration, isStopType } from './myPlacesHomeScreen';
import { navigateToMyPlaceDepartures, navigateToMyPlaceTravelSuggestions } from './myPlacesNavigation';
import { useCardsOnAPage, usePlacesWidth } from './usePlacesWidth';

interface HomePlaceCardProps {
  place: UserPlace;
  index: number;
  numberOfPlaces: number;
}

/** Gives all cards in the row the same height. */
const HIGHEST_PICTURE = 50;

/**
 * Fills half of the page, or all of it with large text. If the number of cards is odd, the last one is followed by an
 * empty half.
 */
export function HomePlaceCard({ place, index, numberOfPlaces }: HomePlaceCardProps) {
  const { userPlaceType, title } = place;
  const { spacing, textVariants } = useTheme();
  const growth = useTextGrowth();
  const cardsOnAPage = useCardsOnAPage();
  const width = (usePlacesWidth() - (cardsOnAPage + 1) * spacing[3]) / cardsOnAPage;
  const navigation = useNavigation();
  const { status } = useLocationAuthorization();
  const isAlone = index === numberOfPlaces - 1 && index % cardsOnAPage < cardsOnAPage - 1;
  const press = () => {
    if (isStopType(userPlaceType)) navigateToMyPlaceDepartures(navigation, place);
    else navigateToMyPlaceTravelSuggestions(navigation, place, status);
  };
  return (
    <>
      <Box width={width} marginLeft={index % cardsOnAPage === 0 ? 3 : 0} marginRight={3} marginBottom={2}>
        <PressableCard
          variant="floating"
          paddingHorizontal={3}
          paddingVertical={2}
          accessibilityLabel={getAccessibilityLabel(userPlaceType, title)}
          onPress={press}
        >
          <Text variant="xs" color="dimGrey">
            {getDescription(userPlaceType)}
          </Text>
          <Text variant="sm" fontWeight="bold" numberOfLines={2} minHeight={2 * textVariants.sm.lineHeight * growth}>
            {getMyPlaceTitle(place)}
          </Text>
          <Box height={HIGHEST_PICTURE} justifyContent="flex-end">
            {getIllustration(userPlaceType)}
          </Box>
        </PressableCard>
      </Box>
      {isAlone ? <Box width={width} marginRight={3} /> : null}
    </>
  );
}
