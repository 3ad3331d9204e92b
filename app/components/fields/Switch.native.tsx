import { Switch as PlatformSwitch } from 'react-native';
import { isIos } from '../../core/device/device';
import { colors } from '../colors';
import type { SwitchProps } from './SwitchProps';

export const Switch = ({ color = colors.actionGreen, ...props }: SwitchProps) => (
  <PlatformSwitch
    accessibilityRole="switch"
    accessibilityState={{ disabled: !!props.disabled }}
    {...(isIos() && { trackColor: { true: color } })}
    {...props}
  />
);
