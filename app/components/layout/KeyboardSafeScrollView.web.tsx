import { ScrollView } from 'react-native';
import type { KeyboardSafeScrollViewProps } from './KeyboardSafeScrollViewProps';

/** An ordinary scroll view: browsers keep the focused input visible by themselves. */
export const KeyboardSafeScrollView = ({
  style,
  extraScrollHeight: _room,
  showsVerticalScrollIndicator = true,
  innerRef,
  children,
  ...scrolling
}: KeyboardSafeScrollViewProps) => (
  <ScrollView
    ref={innerRef}
    contentContainerStyle={style}
    keyboardShouldPersistTaps="handled"
    {...scrolling}
    showsVerticalScrollIndicator={showsVerticalScrollIndicator}
  >
    {children}
  </ScrollView>
);
