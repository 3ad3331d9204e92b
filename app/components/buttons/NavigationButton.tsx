import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { ArrowRightFill24Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { Separator } from '../layout/Separator';
import { SIZES } from '../SIZES';

interface NavigationButtonProps {
  action: () => void;
  text: string;
  addTopSeparator?: boolean;
  addBottomSeparator?: boolean;
}

/** A full-width row that leads to another screen. */
export const NavigationButton = ({
  action,
  text,
  addTopSeparator = true,
  addBottomSeparator = false,
}: NavigationButtonProps) => (
  <Box backgroundColor="lightGrey">
    {addTopSeparator ? <Separator /> : null}
    <PressArea
      feedback="dim"
      onPress={action}
      accessibilityRole="button"
      accessibilityLabel={text}
      style={{ flexDirection: 'row', alignItems: 'center', paddingVertical: 19, paddingHorizontal: SIZES.MD }}
    >
      <Text variant="md" fontWeight="bold" color="darkGrey" flex={1} marginRight={2}>
        {text}
      </Text>
      <ArrowRightFill24Icon color="primaryGreen" />
    </PressArea>
    {addBottomSeparator ? <Separator /> : null}
  </Box>
);
