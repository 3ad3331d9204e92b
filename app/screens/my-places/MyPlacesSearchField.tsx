import { DestinationFill24Icon } from '../../design-system/icons';
import { useTheme } from '../../design-system/OrbelProvider';
import { SearchInput } from '../../design-system/SearchInput';
import { placeRules } from '../places/placeRules';
import { SearchSuggestionsContainer } from '../places/suggestions/SearchSuggestionsContainer';
import type { PlaceInputProps } from './MyPlacesScreenState';
import { myPlacesTexts as text } from './myPlacesTexts';

interface MyPlacesSearchFieldProps extends PlaceInputProps {
  autofocus?: boolean;
}

const HIGHEST_LIST = 380;

export function MyPlacesSearchField({ input, onEdit, autofocus = true }: MyPlacesSearchFieldProps) {
  const { spacing } = useTheme();
  const { query, place } = input;
  const changeText = (typed: string) => onEdit({ query: typed, place: undefined });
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
      {!place && query.length >= placeRules.lettersUntilSuggestions ? (
        <SearchSuggestionsContainer
          query={query}
          onPlaceSelected={(found) => onEdit({ query: found.name, place: found })}
          style={{ maxHeight: HIGHEST_LIST, marginHorizontal: -spacing[3] }}
        />
      ) : null}
    </>
  );
}
