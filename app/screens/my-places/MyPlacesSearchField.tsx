import { useState } from 'react';
import { DestinationFill24Icon } from '../../design-system/icons';
import { useTheme } from '../../design-system/OrbelProvider';
import { SearchInput } from '../../design-system/SearchInput';
import type { AutosuggestPlace } from '../../travel/places/selectablePlace';
import { placeRules } from '../places/placeRules';
import { SearchSuggestionsContainer } from '../places/suggestions/SearchSuggestionsContainer';
import { myPlacesTexts as text } from './myPlacesTexts';

interface MyPlacesSearchFieldProps {
  /** Its name is the field's initial text. */
  value?: { name: string };
  onPlaceSelected: (place: AutosuggestPlace, sectionKey: string) => void;
  isPlaceSelected: boolean;
  /** Called when the traveller edits the text after selecting a place. */
  onPlaceChangedAfterSelection: () => void;
  autofocus?: boolean;
}

const HIGHEST_LIST = 380;

export function MyPlacesSearchField({
  value,
  onPlaceSelected,
  isPlaceSelected,
  onPlaceChangedAfterSelection,
  autofocus = true,
}: MyPlacesSearchFieldProps) {
  const { spacing } = useTheme();
  const [query, setQuery] = useState(value?.name ?? '');
  const [mayShowSuggestions, setMayShowSuggestions] = useState(false);
  const changeText = (typed: string) => {
    if (isPlaceSelected) onPlaceChangedAfterSelection();
    setMayShowSuggestions(true);
    setQuery(typed);
  };
  const select = (place: AutosuggestPlace, sectionKey: string) => {
    setMayShowSuggestions(false);
    setQuery(place.name);
    onPlaceSelected(place, sectionKey);
  };
  return (
    <>
      <SearchInput
        label={text('search_for_place')}
        value={query}
        onChange={changeText}
        onReset={() => changeText('')}
        leftIcon={<DestinationFill24Icon />}
        autoFocus={autofocus}
        autoCorrect={false}
        spellCheck={false}
      />
      {mayShowSuggestions && query.length >= placeRules.lettersUntilSuggestions ? (
        <SearchSuggestionsContainer
          query={query}
          onPlaceSelected={select}
          style={{ maxHeight: HIGHEST_LIST, marginHorizontal: -spacing[3] }}
        />
      ) : null}
    </>
  );
}
