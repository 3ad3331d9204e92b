import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SIZES } from '../../components/SIZES';
import { capitalize } from '../../core/texts/textCase';
import { Text } from '../../design-system/Text';

interface DepartureListSectionHeaderProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
}

export const DepartureListSectionHeader = ({ title, style }: DepartureListSectionHeaderProps) => (
  <View style={{ flexDirection: 'row', width: '100%', marginBottom: SIZES.SM }}>
    <View style={[{ marginTop: 10, borderBottomRightRadius: 4, alignItems: 'center' }, style]}>
      <Text variant="sm" fontWeight="bold" accessibilityRole="header">
        {capitalize(title)}
      </Text>
    </View>
  </View>
);
