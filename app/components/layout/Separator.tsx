import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colors } from '../colors';

export const Separator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ height: 1, backgroundColor: colors.separator }, style]} />
);
