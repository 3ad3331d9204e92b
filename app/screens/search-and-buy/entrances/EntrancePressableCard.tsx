import type { ReactElement } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box, type BoxProps } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';

const analyticsEvents = createAnalyticsEvents('SEARCH_AND_BUY_SCREEN_BUTTON');

interface EntrancePressableCardProps extends Omit<BoxProps, 'children'> {
  onPress: () => void;
  /** The title. */
  children: string;
  subtitle: string;
  icon: ReactElement;
  trackingLabel: string;
  isDisabled?: boolean;
}

/** One of two that stand side by side. */
export const EntrancePressableCard = ({
  onPress,
  children,
  subtitle,
  icon,
  trackingLabel,
  isDisabled = false,
  ...props
}: EntrancePressableCardProps) => (
  <PressableCard
    variant="floating"
    padding={2}
    {...props}
    isDisabled={isDisabled}
    onPress={() => {
      onPress();
      analyticsEvents.SEARCH_AND_BUY_SCREEN_BUTTON({ label: trackingLabel });
    }}
  >
    <Box gap={1.5}>
      {icon}
      <Heading variant="sm" fontWeight="bold">
        {children}
      </Heading>
      <Text variant="xs">{subtitle}</Text>
    </Box>
  </PressableCard>
);
