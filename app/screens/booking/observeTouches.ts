import type { ViewProps } from 'react-native';

/**
 * Calls `onTouch` whenever a finger touches the view, without taking the touch from its children. Restarts the delay of
 * a pending save: a save disables the button to continue, even in the middle of a press.
 */
export const observeTouches = (onTouch: () => void): Pick<ViewProps, 'onStartShouldSetResponderCapture'> => ({
  onStartShouldSetResponderCapture() {
    onTouch();
    return false;
  },
});
