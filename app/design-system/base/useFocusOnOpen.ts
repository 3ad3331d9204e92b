import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { type ComponentRef, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { isFocusLost } from '../../platform/isFocusLost';
import { rememberFocus } from '../../platform/rememberFocus';
import { setAccessibilityFocus } from '../../platform/setAccessibilityFocus';
import { watchFocus } from '../../platform/watchFocus';
import { markOpened } from './lastOpened';

const TRANSITION = 600;

/** The titles that each screen shows. There are two while one replaces the other. */
const shownNames = new WeakMap<object, string[]>();

function nameScreen(navigation: Pick<NavigationProp<ParamListBase>, 'setOptions'>, name: string): () => void {
  const names = shownNames.get(navigation) ?? [];
  shownNames.set(navigation, names);
  // Not `title`, which the navigator's own header would show.
  const tell = () => navigation.setOptions({ pageTitle: names.at(-1) } as never);
  names.push(name);
  tell();
  return () => {
    names.splice(names.lastIndexOf(name), 1);
    tell();
  };
}

/**
 * For a screen's title: moves the screen reader there when the screen opens. On returning to the screen, it goes back
 * to where it was, if that is known. With `keepsFocus`, the title only takes the focus if nothing has it.
 */
export function useFocusOnOpen(name?: string, keepsFocus = false) {
  const title = useRef<ComponentRef<typeof Text>>(null);
  const navigation = useContext(NavigationContext);
  useLayoutEffect(markOpened, []);
  useEffect(() => {
    if (name && navigation) return nameScreen(navigation, name);
  }, [navigation, name]);
  useEffect(() => {
    if (!navigation) return;
    let timer: ReturnType<typeof setTimeout>;
    let getPressed: ReturnType<typeof rememberFocus> | undefined;
    const go = () => {
      clearTimeout(timer);
      const hasMovedOn = watchFocus();
      timer = setTimeout(() => {
        // Not if the traveller has already moved on.
        if (hasMovedOn()) return;
        const isForTitle = !keepsFocus || isFocusLost();
        setAccessibilityFocus(getPressed?.() ?? (isForTitle ? (title.current as never) : null));
      }, TRANSITION);
    };
    if (navigation.isFocused()) go();
    const stops = [
      navigation.addListener('focus', go),
      navigation.addListener('blur', () => {
        getPressed = rememberFocus();
      }),
    ];
    return () => {
      clearTimeout(timer);
      for (const stop of stops) stop();
    };
  }, [navigation, keepsFocus]);
  return title;
}
