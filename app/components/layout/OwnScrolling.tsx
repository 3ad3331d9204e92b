import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** For a list that scrolls inside a page: hides the page's scroll view, for which lists on phones look. */
export function OwnScrolling({ children }: { children: ReactNode }) {
  const { Context } = ScrollView;
  return Context ? <Context value={null}>{children}</Context> : children;
}
