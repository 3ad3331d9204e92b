import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DashedLine } from '../../../components/DashedLine';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { ArrowRightOutline18Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';

interface TicketCardProps {
  icon: ReactElement;
  title: string;
  /** A dashed line when left out. */
  middle?: ReactElement;
  /** When the ticket holds. */
  line: ReactNode;
  linkText: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The frame of every ticket of the carousel: a press anywhere opens it. */
export function TicketCard({ icon, title, middle, line, linkText, onPress, style }: TicketCardProps) {
  const { colors } = useTheme();
  return (
    <PressArea
      accessibilityRole="button"
      onPress={onPress}
      style={(isPressed) => [
        { boxShadow: '0 2px 6px rgba(0, 0, 0, 0.12)' },
        style,
        isPressed && { backgroundColor: colors.mint, borderColor: colors.coralGreen },
      ]}
    >
      <Box gap={2}>
        <Box flexDirection="row" alignItems="center" gap={1}>
          {icon}
          <Text variant="md" fontWeight="bold" flex={1}>
            {title}
          </Text>
        </Box>
        {middle ?? <DashedLine dashColor="blueGreen" />}
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={1}>
          <Box flexGrow={1}>{typeof line === 'string' ? <Text variant="xs">{line}</Text> : line}</Box>
          <Box flexDirection="row" alignItems="center" gap={0.5}>
            <Text variant="xs">{linkText}</Text>
            <ArrowRightOutline18Icon />
          </Box>
        </Box>
      </Box>
    </PressArea>
  );
}
