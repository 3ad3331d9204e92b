import { useAtom, useStore } from 'jotai';
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { fieldCorners } from '../../../components/fields/fieldCorners';
import { Box } from '../../../design-system/Box';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { DepartureFill24Icon, DestinationFill24Icon } from '../../../design-system/icons';
import { isSelectedPlace } from '../../../travel/search/placeInputSelection';
import { useIsSingleTripOrSelectingOutbound } from '../../../travel/search/roundTripSelections';
import { focusedInputAtom, fromAtom, toAtom, useSwapFromAndToPlaces } from '../../../travel/search/searchAtoms';
import { SwitchDirectionButton } from '../../../travel/search-fields/SwitchDirectionButton';
import { InputFieldContainer } from './InputFieldContainer';
import { searchFormTexts } from './searchFormTexts';

interface PlaceFieldsProps {
  hasResults: boolean;
  isNavigationCompleted: boolean;
}

const fields = { from: fromAtom, to: toAtom };

/** Start and destination. For the return journey they are swapped. */
export function PlaceFields({ hasResults, isNavigationCompleted }: PlaceFieldsProps) {
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  const [start, end] = isOutbound ? (['from', 'to'] as const) : (['to', 'from'] as const);
  const store = useStore();
  const [startSelection, setStart] = useAtom(fields[start]);
  const [endSelection, setEnd] = useAtom(fields[end]);
  const { focusedInput, getFocusHandlers } = useFocusedInput();
  const swapPlaces = useSwapFromAndToPlaces();
  const startField = useRef<TextInputInstance>(null);
  const endFocus = getFocusHandlers(end);
  const hasFocus = focusedInput !== undefined;
  const growth = useTextGrowth();
  return (
    <Box
      backgroundColor="white"
      overflow="hidden"
      marginHorizontal={hasFocus ? 0 : 3}
      marginBottom={hasFocus ? 0 : 1.5}
      style={[fieldCorners.top, !hasFocus && fieldCorners.bottom]}
    >
      <InputFieldContainer
        placeSelection={startSelection}
        onChange={setStart}
        placeholder={searchFormTexts('travel_from')}
        icon={<DepartureFill24Icon color="pine" />}
        isTopField={focusedInput !== end}
        autofocus={isNavigationCompleted}
        textRef={startField}
        style={fieldCorners.top}
        {...getFocusHandlers(start)}
      />
      <InputFieldContainer
        placeSelection={endSelection}
        onChange={setEnd}
        placeholder={searchFormTexts('travel_to')}
        icon={<DestinationFill24Icon color="pine" />}
        autofocus={isSelectedPlace(startSelection) && !isSelectedPlace(endSelection)}
        style={!hasFocus && fieldCorners.bottom}
        {...endFocus}
        onBlur={() => {
          endFocus.onBlur();
          if (isNavigationCompleted && !isSelectedPlace(store.get(fields[start]))) startField.current?.focus();
        }}
      />
      {/* The way out is already chosen by then, so the direction can't be switched. */}
      {hasResults && isOutbound && (
        <SwitchDirectionButton
          onSwitchDirectionPress={swapPlaces}
          position="absolute"
          style={{ right: 12, top: 60 * growth - 18 }}
        />
      )}
    </Box>
  );
}

function useFocusedInput() {
  const [focusedInput, setFocusedInput] = useAtom(focusedInputAtom);
  const getFocusHandlers = (field: 'from' | 'to') => ({
    onFocus: () => setFocusedInput(field),
    onBlur: () => setFocusedInput((focused) => (focused === field ? undefined : focused)),
  });
  return { focusedInput, getFocusHandlers };
}
