import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStartTurn } from '../../core/lifecycle/startTurns';
import { useIsScreenCovered } from '../../core/navigation/openLayers';
import { usePopupDisclosure } from './usePopupDisclosure';

const WAIT = 2000;

interface UninvitedPopup {
  isWanted: boolean;
  /** Whether the traveller has dismissed it for good. */
  getHasClosed: () => Promise<boolean>;
  /** Called when the popup is about to open by itself. */
  onPlanned?: () => void;
  /** The traveller is in the middle of something on the screen itself. */
  isHeldBack?: boolean;
}

/**
 * Opens a popup after a short wait. It never covers what the traveller has opened meanwhile, such as a ticket for an
 * inspector, but waits until its own screen is in front again.
 */
export function useUninvitedPopup({ isWanted, getHasClosed, onPlanned, isHeldBack = false }: UninvitedPopup) {
  const { isOpenPopup, shouldMountPopup, onOpenPopup, onClosePopup, onHidePopup } = usePopupDisclosure();
  const [isDue, setIsDue] = useState(false);
  const readHasClosed = useEffectEvent(getHasClosed);
  const tellPlanned = useEffectEvent(() => onPlanned?.());
  useEffect(() => {
    if (!isWanted) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    readHasClosed().then((hasClosed) => {
      if (hasClosed || isGone) return;
      timer = setTimeout(() => setIsDue(true), WAIT);
      tellPlanned();
    });
    return () => {
      isGone = true;
      clearTimeout(timer);
      setIsDue(false);
    };
  }, [isWanted]);

  const isFocused = useIsFocused();
  const isCovered = useIsScreenCovered();
  const canShow = isDue && isFocused && !isHeldBack && (isOpenPopup || !isCovered);
  const isTurn = useStartTurn('popup', canShow ? 'wanted' : 'none');
  useEffect(() => {
    if (isTurn) onOpenPopup();
    else onClosePopup();
  }, [isTurn, onOpenPopup, onClosePopup]);

  return {
    isOpenPopup,
    shouldMountPopup: shouldMountPopup && isWanted,
    onClosePopup: () => setIsDue(false),
    onHidePopup,
  };
}
