import type { AccessibilityRole } from 'react-native';

export interface HeadingLevelProps {
  /** For headings: whether this is the screen's title. Each screen has one. */
  isScreenTitle?: boolean | undefined;
}

/** Browsers distinguish a screen's title from other headings by its level; phones don't. */
export const getHeadingLevel = (role: AccessibilityRole | undefined, isScreenTitle = false) =>
  role === 'header' ? { 'aria-level': isScreenTitle ? 1 : 2 } : undefined;
