import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** A list inside of a page scrolls by itself while the page rests; on phones it asks where it stands. */
export function OwnScrolling({ children }: { children: ReactNode }) {
  const { Context } = ScrollView;
  return Context ? <Context value={null}>{children}</Context> : children;
}
