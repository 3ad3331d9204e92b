import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '../../../components/colors';
import { PressArea } from '../../../design-system/base/PressArea';
import { Text } from '../../../design-system/Text';
import { summaryItemTexts } from './summaryItemTexts';

export const ChangeTicketButton = ({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) => (
  <PressArea
    feedback="dim"
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={summaryItemTexts('change')}
    style={[
      {
        alignItems: 'center',
        paddingVertical: 9,
        paddingHorizontal: 18,
        borderRadius: 20,
        borderWidth: 1,
        borderColor: colors.blueGrey20,
        backgroundColor: colors.blueGrey05,
      },
      style,
    ]}
  >
    <Text variant="sm">{summaryItemTexts('change')}</Text>
  </PressArea>
);
