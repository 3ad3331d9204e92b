import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

export interface KeyboardSafeScrollViewProps
  extends Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle' | 'refreshControl' | 'tabIndex'> {
  style?: StyleProp<ViewStyle>;
  /** Additional distance between the focused input and the keyboard. */
  extraScrollHeight?: number;
  showsVerticalScrollIndicator?: boolean;
  innerRef?: Ref<ScrollViewInstance>;
  children?: ReactNode;
}
