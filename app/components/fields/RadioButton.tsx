import { View, type ViewProps } from 'react-native';
import { PressArea } from '../../design-system/base/PressArea';
import { RadioMark } from '../../design-system/base/RadioMark';
import { colors } from '../colors';
import { SIZES } from '../SIZES';

interface RadioButtonProps extends Omit<ViewProps, 'hitSlop'> {
  /** Whether the option is chosen. Set by the owner. */
  value?: boolean;
  onValueChange: () => void;
  /** Diameter in dp. */
  size?: number;
}

export function RadioButton({ value = false, onValueChange, size = 18, style, children, ...props }: RadioButtonProps) {
  return (
    <PressArea
      feedback="dim"
      hitSlop={SIZES.XS}
      accessibilityRole="button"
      accessibilityState={{ selected: value }}
      {...props}
      onPress={onValueChange}
      style={[{ flexDirection: 'row' }, style]}
    >
      <View style={{ marginTop: 2 }}>
        <RadioMark isChecked={value} size={size} color={value ? colors.actionGreen : colors.blueGrey80} />
      </View>
      {children ? <View style={{ flexShrink: 1, marginLeft: SIZES.SM }}>{children}</View> : null}
    </PressArea>
  );
}
