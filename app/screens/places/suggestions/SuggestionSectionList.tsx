import type { ReactElement } from 'react';
import type { AutosuggestPlace } from '../../../travel/places/selectablePlace';
import { SearchSectionList, type SearchSectionListProps } from './SearchSectionList';

/** A search result, with a key that says in which section the traveller found it. */
export interface SuggestionEntry {
  place: AutosuggestPlace;
  sectionKey: string;
}

interface SuggestionSectionListProps
  extends Omit<SearchSectionListProps<SuggestionEntry>, 'renderItem' | 'keyExtractor'> {
  renderItem: (place: AutosuggestPlace, sectionKey: string) => ReactElement;
}

export const SuggestionSectionList = ({ renderItem, ...props }: SuggestionSectionListProps) => (
  <SearchSectionList
    {...props}
    renderItem={({ place, sectionKey }) => renderItem(place, sectionKey)}
    keyExtractor={({ place, sectionKey }) => `${place.id}_${sectionKey}`}
  />
);
