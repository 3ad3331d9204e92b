import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

export interface KeyboardSafeScrollViewProps
  extends Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle' | 'refreshControl' | 'tabIndex'> {
  /** Of the content inside the scroll view. */
  style?: StyleProp<ViewStyle>;
  /** Added to the distance that is kept between the focused input and the keyboard. */
  extraScrollHeight?: number;
  showsVerticalScrollIndicator?: boolean;
  innerRef?: Ref<ScrollViewInstance>;
  children?: ReactNode;
}
