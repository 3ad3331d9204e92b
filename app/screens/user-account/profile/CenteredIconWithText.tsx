import { type ImageSourcePropType, type ImageStyle, type StyleProp, View } from 'react-native';
import { SIZES } from '../../../components/SIZES';
import { Picture } from '../../../design-system/Picture';
import { Text } from '../../../design-system/Text';

interface CenteredIconWithTextProps {
  source: ImageSourcePropType;
  text: string;
  /** Style of the image. */
  style?: StyleProp<ImageStyle>;
}

export const CenteredIconWithText = ({ source, text, style }: CenteredIconWithTextProps) => (
  <View>
    <Picture source={source} style={[{ alignSelf: 'center', marginBottom: SIZES.MD }, style]} />
    <Text variant="md" fontWeight="bold" textAlign="center">
      {text}
    </Text>
  </View>
);
