import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useIsScreenCovered } from '../../../components/dialogs/openLayers';
import { useStartTurn } from '../../../core/lifecycle/startTurns';
import { getHasClosedVovavCampaignPopup } from '../../../travel/period-products/closedVovavCampaign';
import { useTravelPlannerFrontSearchField } from '../../../travel/search/useTravelPlannerFrontSearchField';
import { usePopupDisclosure } from '../../home/platform-popup/usePopupDisclosure';

const WAIT = 2000;

/** Opens the popup a while after the traveller qualifies, when nothing else asks for attention and no journey is typed. */
export function useVovavCampaignPopup(isQualified: boolean) {
  const { isOpenPopup, shouldMountPopup, onOpenPopup, onClosePopup, onHidePopup } = usePopupDisclosure();
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    if (!isQualified) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    getHasClosedVovavCampaignPopup().then((hasClosed) => {
      if (!hasClosed && !isGone) timer = setTimeout(() => setIsDue(true), WAIT);
    });
    return () => {
      isGone = true;
      clearTimeout(timer);
      setIsDue(false);
    };
  }, [isQualified]);

  const isFocused = useIsFocused();
  const isCovered = useIsScreenCovered();
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  const canShow = isDue && isFocused && !isSearchFieldExpanded && (isOpenPopup || !isCovered);
  const isTurn = useStartTurn('popup', canShow ? 'wanted' : 'none');
  useEffect(() => {
    if (isTurn) onOpenPopup();
    else onClosePopup();
  }, [isTurn, onOpenPopup, onClosePopup]);

  return {
    isOpenPopup,
    shouldMountPopup: shouldMountPopup && isQualified,
    onClosePopup: () => setIsDue(false),
    onHidePopup,
  };
}
