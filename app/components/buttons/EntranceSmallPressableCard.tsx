import type { ReactElement } from 'react';
import { SHORTER_SIDE } from '../../core/device/device';
import { Box, type BoxProps } from '../../design-system/Box';
import { useTextGrowth } from '../../design-system/base/useTextGrowth';
import { PressableCard } from '../../design-system/PressableCard';
import { Text } from '../../design-system/Text';

interface EntranceSmallPressableCardProps extends Omit<BoxProps, 'children'> {
  onPress: () => void;
  /** The card's title. */
  children: string;
  /** Only for screen readers. */
  description: string;
  icon: ReactElement;
}

const WIDTH = SHORTER_SIDE / 2.4;

export const EntranceSmallPressableCard = ({
  onPress,
  children,
  description,
  icon,
  ...props
}: EntranceSmallPressableCardProps) => (
  <PressableCard
    variant="floating"
    width={WIDTH * useTextGrowth()}
    padding={2}
    flexGrow={1} // as tall as its tallest neighbour
    justifyContent="center"
    {...props}
    accessibilityLabel={`${children}. ${description}`}
    onPress={onPress}
  >
    <Box flexDirection="row" alignItems="center" gap={1}>
      {icon}
      <Text variant="sm" fontWeight="bold" color="darkGrey" flexShrink={1}>
        {children}
      </Text>
    </Box>
  </PressableCard>
);
