/*
 * Draws a pressable card with an icon, a bold title, a link-out icon and a text below. What a
 * press does is left to the caller.
 */
import type { ReactElement } from 'react';
import { Box } from '../../design-system/Box';
import { LinkOutOutline18Icon } from '../../design-system/icons';
import { PressableCard } from '../../design-system/PressableCard';
import { Text } from '../../design-system/Text';

interface HelpAndContactBoxWithLinkProps {
  title: string;
  text: string;
  onPress: () => void;
  icon: ReactElement;
}

/**
 * To assistive technology the card is one link, whose label joins both texts: title "Help" and
 * text "Read more" give " Help. Read more".
 */
export const HelpAndContactBoxWithLink = ({ title, text, onPress, icon }: HelpAndContactBoxWithLinkProps) => (
  <Box margin={1}>
    <PressableCard
      variant="floating"
      padding={3}
      accessibilityRole="link"
      accessibilityLabel={` ${title}. ${text}`}
      onPress={onPress}
    >
      <Box flexDirection="row" alignItems="center" gap={2} marginBottom={1}>
        {icon}
        <Text variant="sm" fontWeight="bold" flex={1}>
          {title}
        </Text>
        <LinkOutOutline18Icon />
      </Box>
      <Text variant="sm">{text}</Text>
    </PressableCard>
  </Box>
);
