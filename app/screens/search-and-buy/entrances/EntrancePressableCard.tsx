import type { ReactElement } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box, type BoxProps } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';

const analyticsEvents = createAnalyticsEvents('SEARCH_AND_BUY_SCREEN_BUTTON');

interface EntrancePressableCardProps extends Omit<BoxProps, 'children'> {
  onPress: () => void;
  /** The card's title. */
  children: string;
  subtitle: string;
  icon: ReactElement;
  trackingLabel: string;
  isDisabled?: boolean;
}

/** The narrower card, for two side by side. */
export function EntrancePressableCard({
  onPress,
  children,
  subtitle,
  icon,
  trackingLabel,
  isDisabled = false,
  ...props
}: EntrancePressableCardProps) {
  const press = () => {
    onPress();
    analyticsEvents.SEARCH_AND_BUY_SCREEN_BUTTON({ label: trackingLabel });
  };
  return (
    <PressableCard variant="floating" padding={2} {...props} isDisabled={isDisabled} onPress={press}>
      <Box gap={1.5}>
        {icon}
        <Heading variant="sm" fontWeight="bold">
          {children}
        </Heading>
        <Text variant="xs">{subtitle}</Text>
      </Box>
    </PressableCard>
  );
}
