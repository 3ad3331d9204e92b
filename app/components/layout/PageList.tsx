import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { contentWidth } from './contentWidth';
import { useLowerEdge } from './useLowerEdge';

interface PageListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  /** What is found while the traveller types: a row takes the press, and none stays behind the keyboard. */
  isBesideKeyboard?: boolean;
}

const BESIDE_KEYBOARD = { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: 'on-drag' } as const;
const ROOM_FOR_KEYBOARD = 400;

/** A list that may be long, as wide as a `Page`: only what is near the part in sight is drawn. */
export function PageList<Item>({ isBesideKeyboard = false, contentContainerStyle, ...list }: PageListProps<Item>) {
  const bottom = useLowerEdge();
  const paddingBottom = isBesideKeyboard ? ROOM_FOR_KEYBOARD : bottom;
  return (
    <FlatList
      {...(isBesideKeyboard && BESIDE_KEYBOARD)}
      {...list}
      contentContainerStyle={[contentWidth, { paddingBottom }, contentContainerStyle]}
    />
  );
}
