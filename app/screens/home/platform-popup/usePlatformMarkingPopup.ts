import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useIsScreenCovered } from '../../../components/dialogs/openLayers';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useStartTurn } from '../../../core/lifecycle/startTurns';
import { getHasClosedPlatformMarkingPopup } from './closedPlatformMarkingPopup';
import { usePopupDisclosure } from './usePopupDisclosure';

const analyticsEvents = createAnalyticsEvents('WHERE_ON_PLATFORM_SHOW_NUDGE');

const WAIT = 2000;

/**
 * Opens the popup a while after it is wanted, unless the traveller has closed it for good. It never covers what they have
 * opened meanwhile, such as the ticket for an inspector: it waits until the home screen is in front again.
 */
export function usePlatformMarkingPopup(isWanted: boolean) {
  const { isOpenPopup, shouldMountPopup, onOpenPopup, onClosePopup, onHidePopup } = usePopupDisclosure();
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    getHasClosedPlatformMarkingPopup().then((hasClosed) => {
      if (hasClosed || isGone) return;
      timer = setTimeout(() => setIsDue(true), WAIT);
      analyticsEvents.WHERE_ON_PLATFORM_SHOW_NUDGE();
    });
    return () => {
      isGone = true;
      clearTimeout(timer);
      setIsDue(false);
      onClosePopup();
    };
  }, [isWanted, onClosePopup]);

  const isFocused = useIsFocused();
  const isCovered = useIsScreenCovered();
  const canShow = isDue && isFocused && (isOpenPopup || !isCovered);
  const isTurn = useStartTurn('popup', canShow ? 'wanted' : 'none');
  useEffect(() => {
    if (isTurn) onOpenPopup();
    else onClosePopup();
  }, [isTurn, onOpenPopup, onClosePopup]);

  const close = () => {
    setIsDue(false);
    onClosePopup();
  };
  return { isOpenPopup, shouldMountPopup: shouldMountPopup && isWanted, close, onHidePopup };
}
