import { useMemo } from 'react';
import { Animated, PanResponder, type PanResponderGestureState, Platform } from 'react-native';
import { useLatestValue } from '../../core/lifecycle/useLatestValue';

interface SwipeAway {
  /** 0 when in place, 1 when outside the screen. Set by the finger. */
  away: Animated.Value;
  /** The distance from 0 to 1, in dp. */
  distance: number;
  swipeDirection: 'down' | 'right' | undefined;
  onSwipeComplete: (() => void) | undefined;
  isVisible: boolean;
}

const FAR_ENOUGH = 100;
/** A quick swipe: minimum distance in dp, and minimum speed in dp per millisecond. */
const FLICK = { way: 20, speed: 0.5 };

/** Gesture handlers for swiping content off the screen. */
export function useSwipeAway(swipe: SwipeAway) {
  const latest = useLatestValue(swipe);
  const { away, swipeDirection } = swipe;

  return useMemo(() => {
    if (!swipeDirection) return undefined;
    const getWay = ({ dx, dy }: PanResponderGestureState) => (swipeDirection === 'right' ? dx : dy);
    const getAside = ({ dx, dy }: PanResponderGestureState) => Math.abs(swipeDirection === 'right' ? dy : dx);
    const getSpeed = ({ vx, vy }: PanResponderGestureState) => (swipeDirection === 'right' ? vx : vy);

    const goBack = () =>
      Animated.spring(away, { toValue: 0, bounciness: 0, useNativeDriver: Platform.OS !== 'web' }).start();
    const release = (gesture: PanResponderGestureState) => {
      const way = getWay(gesture);
      if (way < FAR_ENOUGH && (way < FLICK.way || getSpeed(gesture) < FLICK.speed)) return goBack();
      latest.current.onSwipeComplete?.();
      // If the owner doesn't close the content, it moves back.
      requestAnimationFrame(() => latest.current.isVisible && goBack());
    };

    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, gesture) => getWay(gesture) > Math.max(4, getAside(gesture)),
      onPanResponderMove: (_event, gesture) => away.setValue(Math.max(0, getWay(gesture) / latest.current.distance)),
      onPanResponderRelease: (_event, gesture) => release(gesture),
      onPanResponderTerminate: goBack,
    }).panHandlers;
  }, [away, swipeDirection, latest]);
}
