import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { renderDuration } from '../../core/formatting/durations';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { DropdownRightFill18Icon, MapFill18Icon, WalkFill18Icon } from '../../design-system/icons';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import type { TransferLeg, WalkLeg } from '../legs/Leg';
import { legCardTexts } from './legCardTexts';
import { TransferMessageBox } from './TransferMessageBox';

const analyticsEvents = createAnalyticsEvents('TPID_WALK_LEG_PRESS');

interface WalkAndTransferLegCardProps {
  leg: { walk: WalkLeg; transfer: TransferLeg };
  onWalkLegSelected: () => void;
  shouldHideTransferRule?: boolean;
}

/** The walk from one vehicle to the next, with a message about the change. */
export const WalkAndTransferLegCard = ({
  leg: { walk, transfer },
  onWalkLegSelected,
  shouldHideTransferRule = false,
}: WalkAndTransferLegCardProps) => (
  <Box marginHorizontal={3} marginTop={2} gap={1}>
    <WalkLegButton leg={walk} onPress={onWalkLegSelected} />
    {!shouldHideTransferRule && transfer.transferMessage && (
      <TransferMessageBox transferMessage={transfer.transferMessage} />
    )}
  </Box>
);

function WalkLegButton({ leg, onPress }: { leg: WalkLeg; onPress: () => void }) {
  const { colors, spacing } = useTheme();
  const press = () => {
    onPress();
    analyticsEvents.TPID_WALK_LEG_PRESS();
  };
  return (
    <PressArea
      accessibilityRole="button"
      onPress={press}
      radius="md"
      style={(isPressed) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: spacing[1],
        padding: spacing[2],
        borderWidth: 1,
        borderColor: colors.silver,
        backgroundColor: isPressed ? colors.mint : colors.white,
      })}
    >
      <WalkFill18Icon />
      <Text variant="sm" flex={1}>
        {legCardTexts('walk_duration')(renderDuration(leg.duration))}
      </Text>
      <MapFill18Icon />
      <DropdownRightFill18Icon />
    </PressArea>
  );
}
