import { useCallback } from 'react';
import { useBackHandler } from '../../../core/navigation/backHandling';
import { BackButton } from '../../../design-system/BackButton';
import { useTravelPlannerFrontSearchField } from '../../../travel/search/useTravelPlannerFrontSearchField';

/** Closes the search, as the phone's back button does. */
export function TravelPlannerFrontSearchFieldBackButton() {
  const { isSearchFieldExpanded, resetSearchField } = useTravelPlannerFrontSearchField();
  const close = useCallback(() => {
    if (isSearchFieldExpanded) resetSearchField();
    return isSearchFieldExpanded;
  }, [isSearchFieldExpanded, resetSearchField]);
  useBackHandler(close);
  return <BackButton size="sm" alignSelf="flex-start" onPress={close} />;
}
