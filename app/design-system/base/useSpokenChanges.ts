import { isValidElement, type ReactNode, useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { operatingSystem } from '../../platform/operatingSystem';
import { announce, announceInTurn } from '../../platform/screenReader';

const getWords = (node: ReactNode): string => {
  if (typeof node === 'string' || typeof node === 'number') return String(node);
  if (Array.isArray(node)) return node.map(getWords).filter(Boolean).join(' ');
  return isValidElement<{ children?: ReactNode }>(node) ? getWords(node.props.children) : '';
};

type Region = Pick<ViewProps, 'accessibilityLiveRegion' | 'accessibilityLabel' | 'accessibilityRole' | 'children'>;

/** What loads within this time, in milliseconds, needs no word. */
const SHORT_WAIT = 500;

/**
 * Android speaks live regions by itself; iPhones know none. Browsers speak what changes in one, but not the loader that
 * comes along with its region.
 */
export function useSpokenChanges(region: Region): void {
  const { accessibilityLiveRegion = 'none', accessibilityRole, accessibilityLabel, children } = region;
  const isWait = accessibilityRole === 'progressbar';
  const isSpokenHere = () => operatingSystem.name === 'ios' || (isWait && operatingSystem.name === 'web');
  const words = accessibilityLiveRegion !== 'none' && isSpokenHere() ? accessibilityLabel || getWords(children) : '';
  useEffect(() => {
    if (!words) return;
    if (!isWait) return announceInTurn(words);
    const timer = setTimeout(() => announce(words), SHORT_WAIT);
    return () => clearTimeout(timer);
  }, [words, isWait]);
}
