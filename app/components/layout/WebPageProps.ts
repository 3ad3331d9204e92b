import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A script for the pages of one origin. While a page has one, messages count only from that origin. */
export interface PageScript {
  origin: string;
  /** Made anew after each load of a page. Without one, the page counts as failed. */
  create: () => Promise<string | undefined>;
  /** The script couldn't be made or run, or the page belongs to another origin. */
  onFailure: (error?: unknown) => void;
}

/** The page may have changed since the script was made for it. */
export const guardScript = (script: string, origin: string): string =>
  `if (location.origin === ${JSON.stringify(origin)}) { ${script} } true;`;

export const getOrigin = (url: string): string => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase() ?? '';

export interface WebPageProps {
  url: string;
  /** What screen readers call the page in a browser. */
  title: string;
  style?: StyleProp<ViewStyle>;
  /** At most the tabs lie between the page and the lower edge of the phone: it keeps clear of what the system shows there. */
  isAtEdge?: boolean;
  /** Gets the texts that the page posts to its own window. */
  onMessage?: (message: string) => void;
  pageScript?: PageScript;
  /** Gets the title of each page that is opened. Browsers don't tell the titles of others' pages. */
  onTitle?: (title: string) => void;
  /** Stands over the page while it loads, instead of a spinner. */
  loadingView?: ReactNode;
}
