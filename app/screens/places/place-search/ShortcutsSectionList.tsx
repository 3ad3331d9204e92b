import { SearchSectionList, type SearchSectionListProps } from '../suggestions/SearchSectionList';
import type { ShortcutSuggestionItem } from './ShorcutSuggestionListItem';

type ShortcutsSectionListProps = Omit<SearchSectionListProps<ShortcutSuggestionItem>, 'keyExtractor' | 'style'>;

export const ShortcutsSectionList = (props: ShortcutsSectionListProps) => (
  <SearchSectionList {...props} keyExtractor={({ name }, index) => `${name}_${index}`} />
);
