import { ScrollView } from 'react-native';
import type { KeyboardSafeScrollViewProps } from './KeyboardSafeScrollViewProps';

/** Browsers keep the focused input in sight by themselves. */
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
