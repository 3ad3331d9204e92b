import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isNotchPhone } from '../../../core/device/device';

/** Where the buttons begin that float over a screen: clear of the status bar. */
export function useTopOfButtons(onNotchPhones = 54, onOthers = 24): number {
  const { top } = useSafeAreaInsets();
  return Math.max(isNotchPhone() ? onNotchPhones : onOthers, top);
}
