import { useCallback, useState } from 'react';
import { useBackHandler, useNoSwipeBack } from '../../../../core/navigation/backHandling';
import { MultiModalBookingStackRoute } from '../../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import type { Journeys } from '../../../../travel/orders/journeyRecords';
import type { PriceConfigurationParams } from '../multiModalParams';
import { checkIsLastSegment } from './segmentFooter';

interface CurrentSegmentOptions {
  /** All journeys of the order. */
  journeys: Journeys[];
  /** Number of segments in this screen's journey. */
  segmentCount: number;
  onNavigateToOrderSummary: () => void;
}

/** The segment whose ticket is being chosen, and the functions to go to the next and previous one. */
export function useCurrentSegment({ journeys, segmentCount, onNavigateToOrderSummary }: CurrentSegmentOptions) {
  const navigation = useNavigation();
  const params = useRouteParams<PriceConfigurationParams>();
  const { itineraryOffers, journeyIndex = 0 } = params;
  const [currentSegmentIndex, setCurrentSegmentIndex] = useSegmentIndex(params);

  const navigateToPriceConfigurationScreenForNextJourney = () => {
    const params = { initialSegmentIndex: 0, itineraryOffers, journeyIndex: journeyIndex + 1 };
    navigation.navigate(MultiModalBookingStackRoute.PRICE_CONFIGURATION, params);
  };
  const navigateToPreviousSegment = useCallback(() => {
    if (currentSegmentIndex === 0 || !navigation.isFocused()) return false;
    setCurrentSegmentIndex(currentSegmentIndex - 1);
    return true;
  }, [currentSegmentIndex, navigation, setCurrentSegmentIndex]);
  useBackHandler(navigateToPreviousSegment);
  // Swiping back would leave the whole journey.
  useNoSwipeBack(currentSegmentIndex > 0);

  return {
    currentSegmentIndex,
    navigateToNextSegment() {
      if (!navigation.isFocused()) return;
      if (!checkIsLastSegment(segmentCount, currentSegmentIndex)) setCurrentSegmentIndex(currentSegmentIndex + 1);
      else if (journeys[journeyIndex + 1]) navigateToPriceConfigurationScreenForNextJourney();
      else onNavigateToOrderSummary();
    },
    goBack: () => navigateToPreviousSegment() || navigation.goBack(),
  };
}

/** Each navigation to this screen sets the segment again, even if its index is the same as before. */
function useSegmentIndex(params: Partial<PriceConfigurationParams>) {
  const [shown, setShown] = useState({ params, index: params.initialSegmentIndex ?? 0 });
  const current = shown.params === params ? shown : { params, index: params.initialSegmentIndex ?? 0 };
  const setIndex = useCallback((index: number) => setShown({ params, index }), [params]);
  return [current.index, setIndex] as const;
}
