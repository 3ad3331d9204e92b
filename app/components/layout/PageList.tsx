import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { contentWidth } from './contentWidth';
import { useBottomInset } from './useBottomInset';

interface PageListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  /** For results that appear during typing: rows can be pressed, and aren't hidden, while the keyboard is open. */
  isBesideKeyboard?: boolean;
}

const BESIDE_KEYBOARD = { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: 'on-drag' } as const;
const ROOM_FOR_KEYBOARD = 400;

/** A list as wide as a `Page`. It only renders rows near the visible part. */
export function PageList<Item>({ isBesideKeyboard = false, contentContainerStyle, ...list }: PageListProps<Item>) {
  const bottom = useBottomInset();
  const paddingBottom = isBesideKeyboard ? ROOM_FOR_KEYBOARD : bottom;
  return (
    <FlatList
      {...(isBesideKeyboard && BESIDE_KEYBOARD)}
      {...list}
      contentContainerStyle={[contentWidth, { paddingBottom }, contentContainerStyle]}
    />
  );
}
