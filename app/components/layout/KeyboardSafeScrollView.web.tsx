import { ScrollView } from 'react-native';
import type { KeyboardSafeScrollViewProps } from './KeyboardSafeScrollViewProps';

/** Browsers keep the focused input in sight by themselves. */
export const KeyboardSafeScrollView = ({ style, innerRef, children }: KeyboardSafeScrollViewProps) => (
  <ScrollView ref={innerRef} contentContainerStyle={style} keyboardShouldPersistTaps="handled">
    {children}
  </ScrollView>
);
