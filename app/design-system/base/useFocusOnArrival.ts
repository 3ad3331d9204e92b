import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { type ComponentRef, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { isFocusLost } from '../../platform/isFocusLost';
import { keepFocus } from '../../platform/keepFocus';
import { setAccessibilityFocus } from '../../platform/setAccessibilityFocus';
import { watchFocus } from '../../platform/watchFocus';
import { noteArrival } from './lastArrival';

const TRANSITION = 600;

/** The titles that each screen shows: while one makes way for another, both are there. */
const shownNames = new WeakMap<object, string[]>();

function nameScreen(navigation: Pick<NavigationProp<ParamListBase>, 'setOptions'>, name: string): () => void {
  const names = shownNames.get(navigation) ?? [];
  shownNames.set(navigation, names);
  // Not its `title`: a header of the navigator would show that.
  const tell = () => navigation.setOptions({ pageTitle: names.at(-1) } as never);
  names.push(name);
  tell();
  return () => {
    names.splice(names.lastIndexOf(name), 1);
    tell();
  };
}

/**
 * For the title of a screen: the screen reader goes there whenever the screen comes. Who comes back to the screen goes on
 * where they left it, if that can be told. A title that keeps the focus where it is takes it only if it is nowhere.
 */
export function useFocusOnArrival(name?: string, keepsFocus = false) {
  const title = useRef<ComponentRef<typeof Text>>(null);
  const navigation = useContext(NavigationContext);
  useLayoutEffect(noteArrival, []);
  useEffect(() => {
    if (name && navigation) return nameScreen(navigation, name);
  }, [navigation, name]);
  useEffect(() => {
    if (!navigation) return;
    let timer: ReturnType<typeof setTimeout>;
    let getPressed: ReturnType<typeof keepFocus> | undefined;
    const go = () => {
      clearTimeout(timer);
      const hasMovedOn = watchFocus();
      timer = setTimeout(() => {
        // Whoever has already begun with the screen stays where they are.
        if (hasMovedOn()) return;
        const isForTitle = !keepsFocus || isFocusLost();
        setAccessibilityFocus(getPressed?.() ?? (isForTitle ? (title.current as never) : null));
      }, TRANSITION);
    };
    if (navigation.isFocused()) go();
    const stops = [
      navigation.addListener('focus', go),
      navigation.addListener('blur', () => {
        getPressed = keepFocus();
      }),
    ];
    return () => {
      clearTimeout(timer);
      for (const stop of stops) stop();
    };
  }, [navigation, keepsFocus]);
  return title;
}
