import { type StyleProp, View, type ViewStyle } from 'react-native';
import { RadioMark } from '../../design-system/base/RadioMark';
import { colors } from '../colors';

/** The icon of a radio button, for rows that are pressable as a whole. */
export const RadioButtonIcon = ({ filled, style }: { filled: boolean; style?: StyleProp<ViewStyle> }) => (
  <View style={[{ width: 24, height: 24 }, style]}>
    <RadioMark isChecked={filled} color={filled ? colors.actionGreen : colors.blueGrey60} />
  </View>
);
