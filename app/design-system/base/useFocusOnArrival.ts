import { NavigationContext } from '@react-navigation/native';
import { type ComponentRef, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { setAccessibilityFocus } from '../../platform/setAccessibilityFocus';
import { watchFocus } from '../../platform/watchFocus';
import { noteArrival } from './lastArrival';

const TRANSITION = 600;

/** For the title of a screen: the screen reader goes there whenever the screen comes. */
export function useFocusOnArrival(name?: string) {
  const title = useRef<ComponentRef<typeof Text>>(null);
  const navigation = useContext(NavigationContext);
  useLayoutEffect(noteArrival, []);
  useEffect(() => {
    // Not its `title`: a header of the navigator would show that.
    if (!name || !navigation) return;
    navigation.setOptions({ pageTitle: name } as never);
    return () => navigation.setOptions({ pageTitle: undefined } as never);
  }, [navigation, name]);
  useEffect(() => {
    if (!navigation) return;
    let timer: ReturnType<typeof setTimeout>;
    const go = () => {
      clearTimeout(timer);
      const hasMovedOn = watchFocus();
      timer = setTimeout(() => {
        // Whoever has already begun with the screen stays where they are.
        if (!hasMovedOn()) setAccessibilityFocus(title.current as never);
      }, TRANSITION);
    };
    if (navigation.isFocused()) go();
    const stop = navigation.addListener('focus', go);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [navigation]);
  return title;
}
