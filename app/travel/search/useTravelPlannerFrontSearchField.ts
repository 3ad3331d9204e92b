import { useAtom } from 'jotai';
import { useMemo } from 'react';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';

/** The field in use on the search-and-buy front page. */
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
