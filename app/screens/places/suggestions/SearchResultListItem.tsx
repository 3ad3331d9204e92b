import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { PlaceCategory } from '../selectable-place/selectablePlace';
import { getPlaceIconsForCategories } from './getPlaceIconsForCategories';
import { HighlightedText } from './HighlightedText';
import { SearchItemWrapper } from './SearchItemWrapper';

interface SearchResultListItemProps {
  item: { name: string; shortDescription: string; categories: PlaceCategory[] };
  onPress: () => void;
  /** Stands out in the name. */
  query: string;
}

export const SearchResultListItem = ({ item, onPress, query }: SearchResultListItemProps) => (
  <SearchItemWrapper onPress={onPress} accessibilityLabel={`${item.name}. ${item.shortDescription}.`}>
    <Box flex={1}>
      <HighlightedText text={item.name} highlightedText={query} />
      <Text variant="sm" color="dimGrey" numberOfLines={1}>
        {item.shortDescription}
      </Text>
    </Box>
    {getPlaceIconsForCategories(item.categories.map(({ id }) => id))}
  </SearchItemWrapper>
);
