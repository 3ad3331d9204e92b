import { isValidElement, type ReactNode, useEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { operatingSystem } from '../../platform/operatingSystem';
import { announce, announceInTurn } from '../../platform/screenReader';
import { hasJustArrived } from './lastArrival';

const getWords = (node: ReactNode): string => {
  if (typeof node === 'string' || typeof node === 'number') return String(node);
  if (Array.isArray(node)) return node.map(getWords).filter(Boolean).join(' ');
  return isValidElement<{ children?: ReactNode }>(node) ? getWords(node.props.children) : '';
};

type Region = Pick<ViewProps, 'accessibilityLiveRegion' | 'accessibilityLabel' | 'accessibilityRole' | 'children'> & {
  /** The screen reader goes there when it comes. */
  takesFocus?: boolean;
};

/** What loads within this time, in milliseconds, needs no word. */
const SHORT_WAIT = 500;

/**
 * Android speaks live regions by itself; iPhones know none. Browsers speak what changes in one, but not what comes along
 * with its region: that is said here, alerts apart, unless it came with the whole screen and will be read anyway.
 */
export function useSpokenChanges(region: Region): void {
  const { accessibilityLiveRegion = 'none', accessibilityRole, accessibilityLabel, children, takesFocus } = region;
  const isWait = accessibilityRole === 'progressbar';
  const isInBrowser = operatingSystem.name === 'web';
  const isSilent = accessibilityLiveRegion === 'none' || operatingSystem.name === 'android';
  const words = isSilent ? '' : accessibilityLabel || getWords(children);
  const isNew = useRef(true);
  useEffect(() => {
    const hasCome = isNew.current;
    isNew.current = false;
    if (!words || (hasCome && takesFocus && !isInBrowser)) return;
    if (isWait) {
      const timer = setTimeout(() => announce(words), SHORT_WAIT);
      return () => clearTimeout(timer);
    }
    if (!isInBrowser) return announceInTurn(words);
    // The number of a counter is read with its buttons.
    const isNews = hasCome && accessibilityRole !== 'alert' && /[^\d\s]/.test(words);
    if (isNews && !hasJustArrived()) announceInTurn(words);
  }, [words, isWait, isInBrowser, accessibilityRole, takesFocus]);
}
