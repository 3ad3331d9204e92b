import { View } from 'react-native';
import { colors } from '../colors';
import type { SwitchProps } from './SwitchProps';
import { Toggle } from './Toggle';

/** Drawn here, as browsers have no switch. */
export function Switch({ value, onValueChange, disabled, accessibilityLabel, style, color }: SwitchProps) {
  const on = String(color ?? colors.actionGreen);
  return (
    <View style={style}>
      <Toggle
        side={value ? 'right' : 'left'}
        onValueChange={() => onValueChange?.(!value)}
        isDisabled={!!disabled}
        accessibilityLabel={accessibilityLabel}
        customColorTheme={{
          backgroundColorSwitchRight: on,
          backgroundColorSwitchLeft: colors.blueGrey60,
          borderColorSwitchRight: on,
          borderColorSwitchLeft: colors.blueGrey60,
        }}
      />
    </View>
  );
}
