import { isValidElement, type ReactNode, useEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { operatingSystem } from '../../platform/operatingSystem';
import { announce, announceInTurn } from '../../platform/screenReader';
import { hasJustOpened } from './lastOpened';

const getWords = (node: ReactNode): string => {
  if (typeof node === 'string' || typeof node === 'number') return String(node);
  if (Array.isArray(node)) return node.map(getWords).filter(Boolean).join(' ');
  return isValidElement<{ children?: ReactNode }>(node) ? getWords(node.props.children) : '';
};

type Region = Pick<ViewProps, 'accessibilityLiveRegion' | 'accessibilityLabel' | 'accessibilityRole' | 'children'> & {
  /** The screen reader moves to the region when it appears. */
  takesFocus?: boolean;
};

/** Milliseconds before loading is announced. */
const SHORT_WAIT = 500;

/**
 * Announces live regions where the platform doesn't: all on iPhones, and in browsers those that appear with their text.
 * Not alerts, and not on a new screen, which is read anyway.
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
    // Not plain numbers: a counter is read with its buttons.
    const isNews = hasCome && accessibilityRole !== 'alert' && /[^\d\s]/.test(words);
    if (isNews && !hasJustOpened()) announceInTurn(words);
  }, [words, isWait, isInBrowser, accessibilityRole, takesFocus]);
}
