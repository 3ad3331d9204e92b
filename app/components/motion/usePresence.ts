import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, type EasingFunction, Platform } from 'react-native';

interface Presence {
  isVisible: boolean;
  /** Milliseconds to appear, and to disappear. */
  duration: number;
  /** Whether content that is visible from the start is animated as well. */
  animatesFirst?: boolean;
  easeIn?: EasingFunction;
  easeOut?: EasingFunction;
  useNativeDriver?: boolean | undefined;
  onShown?: (() => void) | undefined;
  onGone?: (() => void) | undefined;
}

/** For content that is animated in and out. `away` goes from 1 (hidden) to 0 (visible) and back. */
export function usePresence(props: Presence) {
  const { isVisible, duration, animatesFirst = false } = props;
  const useNativeDriver = Platform.OS !== 'web' && props.useNativeDriver !== false;
  const [isMounted, setIsMounted] = useState(isVisible);
  if (isVisible && !isMounted) setIsMounted(true);
  const away = useRef(new Animated.Value(isVisible && !animatesFirst ? 0 : 1)).current;
  const getEasing = useEffectEvent(() => {
    const { easeIn = Easing.out(Easing.quad), easeOut = Easing.in(Easing.quad) } = props;
    return isVisible ? easeIn : easeOut;
  });
  const tellShown = useEffectEvent(() => props.onShown?.());
  const tellGone = useEffectEvent(() => props.onGone?.());

  useEffect(() => {
    if (!isMounted) return;
    const easing = getEasing();
    const animation = Animated.timing(away, { toValue: isVisible ? 0 : 1, duration, easing, useNativeDriver });
    animation.start(({ finished }) => {
      if (!finished) return;
      if (isVisible) tellShown();
      else setIsMounted(false);
    });
    return () => animation.stop();
  }, [isMounted, isVisible, duration, useNativeDriver, away]);

  const wasMounted = useRef(isMounted);
  useEffect(() => {
    if (wasMounted.current && !isMounted) tellGone();
    wasMounted.current = isMounted;
  }, [isMounted]);
  return { isMounted, away };
}
