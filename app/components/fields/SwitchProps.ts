import type { ColorValue, SwitchProps as PlatformSwitchProps, StyleProp, ViewStyle } from 'react-native';

export interface SwitchProps
  extends Pick<PlatformSwitchProps, 'value' | 'onValueChange' | 'disabled' | 'accessibilityLabel'> {
  style?: StyleProp<ViewStyle>;
  /** The track's colour when on. Ignored on Android. */
  color?: ColorValue;
}
