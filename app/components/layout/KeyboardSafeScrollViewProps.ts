import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, StyleProp, ViewStyle } from 'react-native';

export interface KeyboardSafeScrollViewProps {
  /** Of the content inside the scroll view. */
  style?: StyleProp<ViewStyle>;
  /** Added to the distance that is kept between the focused input and the keyboard. */
  extraScrollHeight?: number;
  innerRef?: Ref<ScrollViewInstance>;
  children?: ReactNode;
}
