import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { setAccessibilityFocus } from '../../platform/setAccessibilityFocus';

/**
 * For what comes while a screen is open: the screen reader goes there once, after some milliseconds in which it arrives.
 * What took the place of a pressed button needs it, since the focus went with the button.
 */
export function useFocusWhenShown(delay = 150, isWanted = true) {
  const place = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => setAccessibilityFocus(place.current), delay);
    return () => clearTimeout(timer);
  }, [delay, isWanted]);
  return place;
}
