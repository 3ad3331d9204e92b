import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isNotchPhone } from '../../../core/device/device';

/** The top position of floating buttons, below the status bar. */
export function useTopOfButtons(onNotchPhones = 54, onOthers = 24): number {
  const { top } = useSafeAreaInsets();
  return Math.max(isNotchPhone() ? onNotchPhones : onOthers, top);
}
