import type { Ref } from 'react';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import type { KeyboardSafeScrollViewProps } from './KeyboardSafeScrollViewProps';

const DISTANCE_TO_KEYBOARD = 24;

/** A scroll view for forms that keeps the focused input above the keyboard. */
export const KeyboardSafeScrollView = ({
  style,
  extraScrollHeight = 0,
  showsVerticalScrollIndicator = true,
  innerRef,
  children,
  ...scrolling
}: KeyboardSafeScrollViewProps) => (
  <KeyboardAwareScrollView
    ref={innerRef as Ref<KeyboardAwareScrollViewRef>}
    contentContainerStyle={style}
    bottomOffset={DISTANCE_TO_KEYBOARD + extraScrollHeight}
    keyboardShouldPersistTaps="handled"
    {...scrolling}
    showsVerticalScrollIndicator={showsVerticalScrollIndicator}
  >
    {children}
  </KeyboardAwareScrollView>
);
