import type { AccessibilityRole } from 'react-native';

export interface HeadingLevelProps {
  /** Of a heading: it names the whole screen. Each screen has one. */
  isScreenTitle?: boolean | undefined;
}

/** Browsers tell the title of a screen from the headings below it; phones know only headings. */
export const getHeadingLevel = (role: AccessibilityRole | undefined, isScreenTitle = false) =>
  role === 'header' ? { 'aria-level': isScreenTitle ? 1 : 2 } : undefined;
