import { colors } from '../../../components/colors';
import { SIZES } from '../../../components/SIZES';
import { PressArea } from '../../../design-system/base/PressArea';
import { TicketControlOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { formerListTexts } from './formerListTexts';

/** The pill that shows a ticket to an inspector. */
export const InspectionPill = ({ onPress }: { onPress: () => void }) => (
  <PressArea
    accessibilityRole="button"
    onPress={onPress}
    style={(isPressed) => ({
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: 6,
      paddingHorizontal: SIZES.SM,
      paddingVertical: SIZES.XS,
      borderRadius: 30,
      backgroundColor: isPressed ? colors.darkGreen : colors.darkGreenContrast,
    })}
  >
    <TicketControlOutline24Icon color="white" />
    <Text variant="sm" fontWeight="bold" color="white">
      {formerListTexts('inspection')}
    </Text>
  </PressArea>
);
