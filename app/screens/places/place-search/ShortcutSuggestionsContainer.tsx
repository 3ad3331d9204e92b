import { ScrollView } from 'react-native';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { useMyPlaces } from '../my-places/useMyPlaces';
import { useNearbyPlaces } from '../nearby/useNearbyPlaces';
import { useRecentPlaces } from '../recent/recentPlaces';
import { type SearchPair, useSearchPairsSortedByGeoposition } from '../recent/recentSearchPairs';
import type { PlaceDetails, SelectablePlace, UserPlace } from '../selectable-place/selectablePlace';
import { comparePlaces, getMyPlaceTitle } from '../selectable-place/userPlaceTitles';
import { getPlaceIconsForCategories } from '../suggestions/getPlaceIconsForCategories';
import { placeSearchTexts } from '../suggestions/placeSearchTexts';
import { SearchItemWrapper } from '../suggestions/SearchItemWrapper';
import { SuggestionSectionList } from '../suggestions/SuggestionSectionList';
import { MyPositionContainer } from './MyPositionContainer';

const analyticsEvents = createAnalyticsEvents('TP_SHORTCUT_MY_PLACE_CLICKED');

interface ShortcutSuggestionItem {
  name: string;
  shortDescription?: string;
  categories: readonly string[];
  onPress: () => void;
  accessibilityLabel?: string;
}

interface ShortcutSuggestionsContainerProps {
  onPlaceSelected: (place: SelectablePlace, source?: string) => void;
  onFromAndToSelected: (from: SelectablePlace, to: SelectablePlace) => void;
}

/** Places that need no typing: where the traveller is, and what was searched for before. */
export function ShortcutSuggestionsContainer({
  onPlaceSelected,
  onFromAndToSelected,
}: ShortcutSuggestionsContainerProps) {
  const pairs = useSearchPairsSortedByGeoposition();
  const recentPlaces = useRecentPlaces();
  const nearbyPlaces = useNearbyPlaces();
  const toItem = (place: PlaceDetails & SelectablePlace): ShortcutSuggestionItem => ({
    name: place.name,
    shortDescription: place.shortDescription,
    categories: place.categories.map(({ id }) => id),
    onPress: () => onPlaceSelected(place),
  });
  const toPairItem = ({ first, second }: SearchPair): ShortcutSuggestionItem => ({
    name: `${first.name} – ${second.name}`,
    categories: [...first.categories, ...second.categories].map(({ id }) => id),
    accessibilityLabel: `${placeSearchTexts('search_from_accessibility_label').trim()} ${first.name} ${placeSearchTexts('search_to_accessibility_label')} ${second.name}.`,
    onPress: () => onFromAndToSelected(first, second),
  });
  const sections = [
    { title: placeSearchTexts('recent_searches'), data: pairs.map(toPairItem) },
    { title: placeSearchTexts('recent'), data: recentPlaces.map(toItem) },
    { title: placeSearchTexts('nearby'), data: nearbyPlaces.map(toItem) },
  ].filter(({ data }) => data.length > 0);
  return (
    <SuggestionSectionList
      sections={sections}
      keyOf={({ name }, index) => `${name}_${index}`}
      renderItem={(item) => <ShorcutSuggestionListItem item={item} />}
      listHeaderComponent={<HorizontalShortcuts onPlaceSelected={onPlaceSelected} />}
    />
  );
}

/** Where the traveller is now, and the saved places once they are there. */
function HorizontalShortcuts({ onPlaceSelected }: Pick<ShortcutSuggestionsContainerProps, 'onPlaceSelected'>) {
  const { spacing } = useTheme();
  const places = useMyPlaces();
  const select = (place: UserPlace) => {
    onPlaceSelected(place, 'shortcut-my-place');
    analyticsEvents.TP_SHORTCUT_MY_PLACE_CLICKED();
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ gap: spacing[1], padding: spacing[3], paddingBottom: spacing[1] }}
    >
      <MyPositionContainer onPlaceSelected={onPlaceSelected} />
      {places.state === 'hasValue' &&
        [...places.contents].sort(comparePlaces).map((place) => (
          <Button key={place.id} variant="tertiary" size="sm" onPress={() => select(place)}>
            {getMyPlaceTitle(place)}
          </Button>
        ))}
    </ScrollView>
  );
}

const ShorcutSuggestionListItem = ({ item }: { item: ShortcutSuggestionItem }) => (
  <SearchItemWrapper
    onPress={item.onPress}
    accessibilityLabel={
      item.accessibilityLabel ?? [item.name, item.shortDescription].filter(Boolean).join('. ').concat('.')
    }
  >
    <Box flex={1}>
      <Text variant="md" numberOfLines={1}>
        {item.name}
      </Text>
      {item.shortDescription ? (
        <Text variant="sm" color="dimGrey" numberOfLines={1}>
          {item.shortDescription}
        </Text>
      ) : null}
    </Box>
    {getPlaceIconsForCategories(item.categories)}
  </SearchItemWrapper>
);
