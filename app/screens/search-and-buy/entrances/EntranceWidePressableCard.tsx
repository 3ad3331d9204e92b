import type { ReactElement } from 'react';
import { Box, type BoxProps } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';

interface EntranceWidePressableCardProps extends Omit<BoxProps, 'children'> {
  onPress: () => void;
  /** The card's title. */
  children: string;
  subtitle: string;
  icon: ReactElement;
}

export const EntranceWidePressableCard = ({
  onPress,
  children,
  subtitle,
  icon,
  ...props
}: EntranceWidePressableCardProps) => (
  // The box keeps the card from shrinking below its text on a full page.
  <Box>
    <PressableCard variant="floating" padding={2} {...props} onPress={onPress}>
      <Box flexDirection="row" alignItems="center" gap={2}>
        {icon}
        <Box flex={1}>
          <Heading variant="sm" fontWeight="bold">
            {children}
          </Heading>
          <Text variant="xs">{subtitle}</Text>
        </Box>
      </Box>
    </PressableCard>
  </Box>
);
