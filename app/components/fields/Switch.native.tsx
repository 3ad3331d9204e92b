import { Switch as PlatformSwitch } from 'react-native';
import { isIos } from '../../core/device/device';
import { getSpeechLanguageProps } from '../../platform/pageLanguage';
import { colors } from '../colors';
import type { SwitchProps } from './SwitchProps';

export const Switch = ({ color = colors.actionGreen, style, ...props }: SwitchProps) => (
  <PlatformSwitch
    accessibilityRole="switch"
    accessibilityState={{ disabled: !!props.disabled }}
    {...(isIos() && { trackColor: { true: color } })}
    {...getSpeechLanguageProps()}
    {...props}
    style={[{ alignSelf: 'center' }, style]} // iPhones would align it to the top of the row
  />
);
