import { useAtom } from 'jotai';
import { useCallback, useEffect, useRef, useState } from 'react';
import { fieldCorners } from '../../components/fields/fieldCorners';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { takeNewestPress } from '../../core/lifecycle/takeNewestPress';
import { createAtom } from '../../core/state/createAtom';
import { Box } from '../../design-system/Box';
import { loaderText } from '../../design-system/designSystemTexts';
import { ColorInlineLoader } from '../../design-system/InlineLoaders';
import { DepartureFill24Icon, DestinationFill24Icon } from '../../design-system/icons';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { isSelectedPlace, type PlaceInputSelection } from '../../travel/search/placeInputSelection';
import { useTravelPlannerFrontSearchField } from '../../travel/search/useTravelPlannerFrontSearchField';
import { PlaceSearchContent } from '../places/place-search/PlaceSearchContent';
import { InputFieldContainer } from '../travel-planner/search/InputFieldContainer';
import { searchFormTexts } from '../travel-planner/search/searchFormTexts';

type Field = 'from' | 'to';

const nothingTyped: PlaceInputSelection = { type: 'not-selected-place', value: '' };

/** Kept outside of the field: a phone that is turned draws another one. */
const createFieldAtom = (key: string) =>
  createAtom<PlaceInputSelection>({ key, owner: 'traveller', default: nothingTyped });
const fromFieldAtom = createFieldAtom('FrontSearchFrom');
const toFieldAtom = createFieldAtom('FrontSearchTo');

/** What to look for: the text in the field in use, unless that holds a place. */
export function getPlaceSearchQuery(
  activeField: Field | undefined,
  from: PlaceInputSelection,
  to: PlaceInputSelection,
): string {
  const selection = activeField === 'from' ? from : to;
  return isSelectedPlace(selection) ? '' : selection.value;
}

interface TravelPlannerFrontSearchFieldProps {
  /** May first have to find out where the traveller is; the signal says that the search was given up meanwhile. */
  onToAndFromSelected: (from: SelectablePlace, to: SelectablePlace, signal: AbortSignal) => Promise<void> | void;
}

/** Where from and where to; with both places known the search begins. */
export function TravelPlannerFrontSearchField({ onToAndFromSelected }: TravelPlannerFrontSearchFieldProps) {
  const { activeField, isSearchFieldExpanded, setActiveField, resetSearchField } = useTravelPlannerFrontSearchField();
  const isLandscape = useIsLandscape();
  const [from, setFrom] = useAtom(fromFieldAtom);
  const [to, setTo] = useAtom(toFieldAtom);

  const { isOpening, startOpening, stopOpening } = useOpening();

  // Whoever searches no longer waits for a ticket that was to be bought again.
  useEffect(() => {
    if (isSearchFieldExpanded) takeNewestPress();
  }, [isSearchFieldExpanded]);

  // The next visit begins with empty fields.
  useEffect(() => {
    if (isSearchFieldExpanded) return;
    stopOpening();
    setFrom(nothingTyped);
    setTo(nothingTyped);
  }, [isSearchFieldExpanded, stopOpening, setFrom, setTo]);

  const finish = async (fromPlace: SelectablePlace, toPlace: SelectablePlace) => {
    const signal = startOpening();
    setFrom({ type: 'selected-place', value: fromPlace });
    setTo({ type: 'selected-place', value: toPlace });
    await onToAndFromSelected(fromPlace, toPlace, signal);
    if (!signal.aborted) resetSearchField();
  };
  const search = (set: typeof setFrom) => (selection: PlaceInputSelection) => {
    stopOpening();
    set(selection);
  };
  const choose = (place: SelectablePlace, field: Field) => {
    const chosen = { type: 'selected-place', value: place } as const;
    const [set, other] = field === 'from' ? [setFrom, to] : [setTo, from];
    set(chosen);
    if (!isSelectedPlace(other)) return setActiveField(field === 'from' ? 'to' : 'from');
    if (field === 'from') finish(place, other.value);
    else finish(other.value, place);
  };
  return (
    <Box backgroundColor="seaMist" flexShrink={1} flexGrow={isSearchFieldExpanded ? 1 : 0}>
      <Box
        backgroundColor="white"
        overflow="hidden"
        marginHorizontal={3}
        marginVertical={isLandscape ? 1 : 2}
        flexDirection={isLandscape ? 'row' : 'column'}
        style={[fieldCorners.top, fieldCorners.bottom]}
      >
        <InputFieldContainer
          placeSelection={from}
          onChange={search(setFrom)}
          placeholder={searchFormTexts('travel_from')}
          icon={<DepartureFill24Icon color="pine" />}
          isTopField={!isLandscape}
          style={isLandscape ? [fieldCorners.left, { flex: 1 }] : fieldCorners.top}
          autofocus={activeField === 'from'}
          onFocus={() => setActiveField('from')}
        />
        <InputFieldContainer
          placeSelection={to}
          onChange={search(setTo)}
          placeholder={searchFormTexts('travel_to')}
          icon={<DestinationFill24Icon color="pine" />}
          style={isLandscape ? [fieldCorners.right, { flex: 1 }] : fieldCorners.bottom}
          autofocus={activeField === 'to'}
          onFocus={() => setActiveField('to')}
        />
      </Box>
      {activeField && (
        <Box flex={1} backgroundColor="white">
          {isOpening ? (
            <Box accessible accessibilityLiveRegion="polite" accessibilityLabel={loaderText('loading')}>
              <ColorInlineLoader height={120} />
            </Box>
          ) : (
            <PlaceSearchContent
              query={getPlaceSearchQuery(activeField, from, to)}
              currentField={activeField}
              onPlaceSelected={choose}
              onFromAndToSelected={finish}
            />
          )}
        </Box>
      )}
    </Box>
  );
}

/** The time between the choice of the places and the planner. */
function useOpening() {
  const [isOpening, setIsOpening] = useState(false);
  const current = useRef<AbortController>(undefined);
  const startOpening = useCallback(() => {
    current.current = new AbortController();
    setIsOpening(true);
    return current.current.signal;
  }, []);
  const stopOpening = useCallback(() => {
    current.current?.abort();
    setIsOpening(false);
  }, []);
  return { isOpening, startOpening, stopOpening };
}
