import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { contentWidth } from './contentWidth';
import { useLowerEdge } from './useLowerEdge';

interface PageListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

/** A list that may be long, as wide as a `Page`: only what is near the part in sight is drawn. */
export function PageList<Item>({ contentContainerStyle, ...list }: PageListProps<Item>) {
  const bottom = useLowerEdge();
  return (
    <FlatList {...list} contentContainerStyle={[contentWidth, { paddingBottom: bottom }, contentContainerStyle]} />
  );
}
