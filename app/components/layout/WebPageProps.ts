import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A script for pages of one origin. If given, only messages from that origin are accepted. */
export interface PageScript {
  origin: string;
  /** Called after each load of a page. If it gives no script, `onFailure` is called. */
  create: () => Promise<string | undefined>;
  /** Called if the script couldn't be created or run, or if the page has another origin. */
  onFailure: (error?: unknown) => void;
}

/** Checks the origin again, as the page may have changed while the script was created. */
export const guardScript = (script: string, origin: string): string =>
  `if (location.origin === ${JSON.stringify(origin)}) { ${script} } true;`;

export const getOrigin = (url: string): string => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase() ?? '';

export interface WebPageProps {
  url: string;
  /** The page's name for screen readers in browsers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  /** Set this if the page reaches the bottom of the screen or the tab bar: adds space for the phone's edges. */
  isAtEdge?: boolean;
  /** Called with texts that the page posts to its own window. */
  onMessage?: (message: string) => void;
  pageScript?: PageScript;
  /** Called with the title of each opened page. Browsers don't reveal titles of other origins. */
  onTitle?: (title: string) => void;
  /** Shown over the page while it loads. Default: a spinner. */
  loadingView?: ReactNode;
}
