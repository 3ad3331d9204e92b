import { ScrollView } from 'react-native';
import type { KeyboardSafeScrollViewProps } from './KeyboardSafeScrollViewProps';

/** Browsers keep the focused input in sight by themselves. */
export const KeyboardSafeScrollView = ({
  style,
  showsVerticalScrollIndicator = true,
  innerRef,
  onScroll,
  scrollEventThrottle,
  children,
}: KeyboardSafeScrollViewProps) => (
  <ScrollView
    ref={innerRef}
    contentContainerStyle={style}
    keyboardShouldPersistTaps="handled"
    onScroll={onScroll}
    scrollEventThrottle={scrollEventThrottle}
    showsVerticalScrollIndicator={showsVerticalScrollIndicator}
  >
    {children}
  </ScrollView>
);
