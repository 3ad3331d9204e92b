import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '../../../components/colors';
import { PressArea } from '../../../design-system/base/PressArea';
import { TicketControlOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { inspectionTexts } from '../inspectionTexts';

interface InspectionButtonProps {
  onPress: () => void;
  /** Once the traveller has scrolled on, the button makes itself small. */
  scrollIsOnTop: boolean;
  isOnHomeScreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Floats over the bottom of a screen: one press to the code. */
export const InspectionButton = ({ onPress, scrollIsOnTop, style }: InspectionButtonProps) => (
  <PressArea
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={inspectionTexts('show_ticket')}
    style={(isPressed) => [
      {
        position: 'absolute',
        bottom: 12,
        alignSelf: 'center',
        flexDirection: 'row',
        alignItems: 'center',
        gap: 6,
        height: 48,
        paddingHorizontal: scrollIsOnTop ? 24 : 12,
        borderRadius: 24,
        boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
        backgroundColor: isPressed ? colors.darkGreen : colors.darkGreenContrast,
      },
      style,
    ]}
  >
    <TicketControlOutline24Icon color="white" />
    {scrollIsOnTop ? (
      <Text variant="md" fontWeight="bold" color="white">
        {inspectionTexts('show_ticket')}
      </Text>
    ) : null}
  </PressArea>
);
