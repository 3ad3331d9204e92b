/*
 * Draws a pressable row with an icon, a bold text and an arrow, optionally with a line above or
 * below it. The caller decides in onPress what happens.
 */
import type { ReactNode } from 'react';
import { Separator } from '../../../components/layout/Separator';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { ArrowRightOutline30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';

interface IconArrowButtonProps {
  onPress: () => void;
  /**
   * Also the label for screen readers, so it must make sense without the icon.
   */
  text: string;
  /**
   * Placed in a column 24 wide, so that the texts of several rows line up.
   */
  icon: ReactNode;
  /**
   * The lines lie outside the press area and neither dim nor react. Between two neighbouring rows,
   * only one of them should ask for a line, or there will be two.
   */
  addTopSeparator?: boolean;
  addBottomSeparator?: boolean;
}

/** A row that opens another screen. */
export const IconArrowButton = ({
  onPress,
  text,
  icon,
  addTopSeparator = false,
  addBottomSeparator = false,
}: IconArrowButtonProps) => (
  <Box>
    {addTopSeparator ? <Separator style={{ marginBottom: 12 }} /> : null}
    <PressArea feedback="dim" accessibilityRole="button" accessibilityLabel={text} onPress={onPress}>
      <Box flexDirection="row" alignItems="center" gap={2} paddingVertical={2}>
        <Box width={24}>{icon}</Box>
        <Text variant="sm" fontWeight="bold" flex={1}>
          {text}
        </Text>
        <ArrowRightOutline30Icon />
      </Box>
    </PressArea>
    {addBottomSeparator ? <Separator style={{ marginTop: 12 }} /> : null}
  </Box>
);
