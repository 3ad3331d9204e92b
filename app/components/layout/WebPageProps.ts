import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageProps {
  url: string;
  /** What screen readers call the page in a browser. */
  title: string;
  style?: StyleProp<ViewStyle>;
  /** Gets the texts that the page posts to its own window. */
  onMessage?: (message: string) => void;
  /** Gets the title of each page that is opened. Browsers don't tell the titles of others' pages. */
  onTitle?: (title: string) => void;
  /** Stands over the page while it loads, instead of a spinner. */
  loadingView?: ReactNode;
}
