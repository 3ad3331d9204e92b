import Svg, { Circle } from 'react-native-svg';
import { Box, type BoxProps } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { ChangeDirectionOutline24Icon } from '../../design-system/icons';
import { useTheme } from '../../design-system/OrbelProvider';
import { searchFieldTexts } from './searchFieldTexts';

interface SwitchDirectionButtonProps extends Omit<BoxProps, 'children'> {
  onSwitchDirectionPress: () => void;
}

/** Swaps the two places. */
export const SwitchDirectionButton = ({ onSwitchDirectionPress, ...props }: SwitchDirectionButtonProps) => (
  <Box backgroundColor="white" borderRadius="xl" {...props}>
    <PressArea
      feedback="dim"
      accessibilityRole="button"
      accessibilityLabel={searchFieldTexts('switch')}
      onPress={onSwitchDirectionPress}
      hitSlop={6}
      radius="xl"
    >
      <SwitchDirectionArrowsButtonIcon />
    </PressArea>
  </Box>
);

export function SwitchDirectionArrowsButtonIcon() {
  const { colors } = useTheme();
  return (
    <Box width={36} height={36} alignItems="center" justifyContent="center">
      <Box position="absolute" top={0} left={0}>
        <Svg width={36} height={36} viewBox="0 0 38 38">
          <Circle cx={19} cy={19} r={18} fill="none" stroke={colors.pine} />
        </Svg>
      </Box>
      <ChangeDirectionOutline24Icon color="pine" style={{ transform: [{ rotate: '90deg' }] }} />
    </Box>
  );
}
