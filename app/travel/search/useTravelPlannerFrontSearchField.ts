import { useAtom } from 'jotai';
import { useMemo } from 'react';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';

/** The focused field on the front page of search and purchase. */
export const activeFieldTravelPlannerFrontAtom = createAtom<'from' | 'to' | undefined>({
  key: GlobalStateKeys.TravelPlannerFront,
  owner: 'traveller',
  default: undefined,
});

export function useTravelPlannerFrontSearchField() {
  const [activeField, setActiveField] = useAtom(activeFieldTravelPlannerFrontAtom);
  return useMemo(
    () => ({
      activeField,
      isSearchFieldExpanded: activeField !== undefined,
      setActiveField,
      resetSearchField: () => setActiveField(undefined),
    }),
    [activeField, setActiveField],
  );
}
