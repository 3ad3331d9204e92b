import type { ViewProps } from 'react-native';

/**
 * Makes a view tell of each finger that comes down in it; the press goes on to what lies there. A change that is saved after
 * a while waits for it: saving takes the presses of the way on, also one that has begun already.
 */
export const tellTouches = (onTouch: () => void): Pick<ViewProps, 'onStartShouldSetResponderCapture'> => ({
  onStartShouldSetResponderCapture() {
    onTouch();
    return false;
  },
});
