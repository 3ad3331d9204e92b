import type { PlaceDetails } from '../../../travel/places/selectablePlace';
import { getPlaceIconsForCategories } from './getPlaceIconsForCategories';
import { HighlightedText } from './HighlightedText';
import { SearchItemContent } from './SearchItemContent';
import { SearchItemWrapper } from './SearchItemWrapper';

interface SearchResultListItemProps {
  item: Pick<PlaceDetails, 'name' | 'shortDescription' | 'categories'>;
  onPress: () => void;
  /** The typed text. */
  query: string;
}

export const SearchResultListItem = ({ item, onPress, query }: SearchResultListItemProps) => (
  <SearchItemWrapper onPress={onPress} accessibilityLabel={`${item.name}. ${item.shortDescription}.`}>
    <SearchItemContent
      name={<HighlightedText text={item.name} highlightedText={query} />}
      shortDescription={item.shortDescription}
      icons={getPlaceIconsForCategories(item.categories.map(({ id }) => id))}
    />
  </SearchItemWrapper>
);
