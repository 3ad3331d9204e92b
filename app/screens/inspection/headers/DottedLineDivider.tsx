import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { colors } from '../../../components/colors';

export function DottedLineDivider({ style }: { style?: StyleProp<ViewStyle> }) {
  const { width } = useWindowDimensions();
  return (
    <View style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
      {Array.from({ length: Math.floor((2 * width) / 12) }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: all dots are alike
        <View key={index} style={{ width: 3, height: 1, marginLeft: 3, backgroundColor: colors.blueGrey40 }} />
      ))}
    </View>
  );
}
