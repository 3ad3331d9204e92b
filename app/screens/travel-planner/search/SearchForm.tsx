import { useAtom, useStore } from 'jotai';
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { useIsLandscape } from '../../../components/useOrientation';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { DepartureFill24Icon, DestinationFill24Icon, FilterOutline24Icon } from '../../../design-system/icons';
import type { SearchContentState } from '../search-state/contentStateSelector';
import { isSelectedPlace } from '../search-state/placeInputSelection';
import { focusedInputAtom, fromAtom, toAtom, useSwapFromAndToPlaces } from '../search-state/searchAtoms';
import { InputFieldContainer } from './InputFieldContainer';
import { ScrollViewAnimatedHeader } from './ScrollViewAnimatedHeader';
import { SwitchDirectionButton } from './SwitchDirectionButton';
import { searchFormTexts } from './searchFormTexts';

const analyticsEvents = createAnalyticsEvents('TP_SEARCH_SETTINGS_BUTTON_CLICKED');

interface SearchFormProps {
  searchContentState: SearchContentState['type'];
  /** Whether the screen has come to rest, so that the keyboard may open. */
  isNavigationCompleted: boolean;
  onOpenSearchSettings: (isOpen: boolean) => void;
}

export function SearchForm({ searchContentState, isNavigationCompleted, onOpenSearchSettings }: SearchFormProps) {
  const hasResults = searchContentState === 'itinerary-results-content-state';
  const isLandscape = useIsLandscape();
  return (
    <ScrollViewAnimatedHeader isScrollAnimationEnabled={hasResults}>
      {!isLandscape && <PlaceFields hasResults={hasResults} isNavigationCompleted={isNavigationCompleted} />}
      {hasResults && (
        <SearchSettingsButton
          onOpenSearchSettings={() => {
            analyticsEvents.TP_SEARCH_SETTINGS_BUTTON_CLICKED();
            onOpenSearchSettings(true);
          }}
        />
      )}
    </ScrollViewAnimatedHeader>
  );
}

const SearchSettingsButton = ({ onOpenSearchSettings }: { onOpenSearchSettings: () => void }) => (
  <Box alignItems="center" paddingBottom={1.5}>
    <Button
      variant="ghost"
      size="sm"
      paddingHorizontal={2}
      leftIcon={<FilterOutline24Icon />}
      onPress={onOpenSearchSettings}
    >
      {searchFormTexts('filter_button_text')}
    </Button>
  </Box>
);

function PlaceFields({ hasResults, isNavigationCompleted }: { hasResults: boolean; isNavigationCompleted: boolean }) {
  const store = useStore();
  const [from, setFrom] = useAtom(fromAtom);
  const [to, setTo] = useAtom(toAtom);
  const [focusedInput, setFocusedInput] = useAtom(focusedInputAtom);
  const fromField = useRef<TextInputInstance>(null);
  const swapPlaces = useSwapFromAndToPlaces();
  const leave = (field: 'from' | 'to') => setFocusedInput((focused) => (focused === field ? undefined : focused));
  const hasFocus = focusedInput !== undefined;
  return (
    <Box
      backgroundColor="white"
      overflow="hidden"
      marginHorizontal={hasFocus ? 0 : 3}
      marginBottom={hasFocus ? 0 : 1.5}
      style={{ borderRadius: 12, ...(hasFocus && { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }) }}
    >
      <InputFieldContainer
        placeSelection={from}
        onChange={setFrom}
        placeholder={searchFormTexts('travel_from')}
        icon={<DepartureFill24Icon color="pine" />}
        isTopField={focusedInput !== 'to'}
        autofocus={isNavigationCompleted}
        textRef={fromField}
        onFocus={() => setFocusedInput('from')}
        onBlur={() => leave('from')}
      />
      <InputFieldContainer
        placeSelection={to}
        onChange={setTo}
        placeholder={searchFormTexts('travel_to')}
        icon={<DestinationFill24Icon color="pine" />}
        autofocus={isSelectedPlace(from) && !isSelectedPlace(to)}
        onFocus={() => setFocusedInput('to')}
        onBlur={() => {
          leave('to');
          if (isNavigationCompleted && !isSelectedPlace(store.get(fromAtom))) fromField.current?.focus();
        }}
      />
      {hasResults && (
        <SwitchDirectionButton onSwitchDirectionPress={swapPlaces} position="absolute" style={{ right: 12, top: 42 }} />
      )}
    </Box>
  );
}
