import { isValidElement, type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';
import { operatingSystem } from '../../platform/operatingSystem';

const getWords = (node: ReactNode): string => {
  if (typeof node === 'string' || typeof node === 'number') return String(node);
  if (Array.isArray(node)) return node.map(getWords).filter(Boolean).join(' ');
  return isValidElement<{ children?: ReactNode }>(node) ? getWords(node.props.children) : '';
};

type Region = Pick<ViewProps, 'accessibilityLiveRegion' | 'accessibilityLabel' | 'children'>;

/** Android and browsers speak live regions by themselves; iPhones know none. */
export function useSpokenChanges({ accessibilityLiveRegion = 'none', accessibilityLabel, children }: Region): void {
  const isSilent = accessibilityLiveRegion === 'none' || operatingSystem.name !== 'ios';
  const words = isSilent ? '' : accessibilityLabel || getWords(children);
  useEffect(() => {
    if (words) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
}
