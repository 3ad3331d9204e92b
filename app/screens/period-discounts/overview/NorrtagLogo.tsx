import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Text } from '../../../design-system/Text';

interface NorrtagLogoProps {
  grayscale: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The operator's name beside a train that runs north. */
export const NorrtagLogo = ({ grayscale, style }: NorrtagLogoProps) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel="Norrtåg"
    style={[{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 }, style]}
  >
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
      <Path d="M3 20 12 3l9 17h-5l-4-8-4 8z" fill={grayscale ? '#606568' : '#003A70'} />
    </Svg>
    <Text variant="sm" fontWeight="bold" color={grayscale ? 'dimGrey' : 'darkBlue'} maxFontSizeMultiplier={1}>
      Norrtåg
    </Text>
  </View>
);
