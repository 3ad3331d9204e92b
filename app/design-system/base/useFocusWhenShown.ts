import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { setAccessibilityFocus } from '../../platform/setAccessibilityFocus';

/**
 * Moves the screen reader to content that appears on an open screen, after a delay in milliseconds. Needed if the
 * content replaces a pressed button, as the focus disappeared with it.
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
