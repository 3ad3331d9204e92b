import { type ReactElement, type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CardLink } from '../../../components/buttons/CardLink';
import { DashedLine } from '../../../components/layout/DashedLine';
import { SIZES } from '../../../components/SIZES';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';

interface TicketCardProps {
  icon: ReactElement;
  title: string;
  /** Shown above the title. */
  banner?: ReactNode;
  /** Defaults to a dashed line. */
  middle?: ReactElement;
  /** When the ticket is valid. */
  line: ReactNode;
  linkText: string;
  /** If undefined, the card can't be pressed. */
  onPress: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  /** Controls below the pressable part. Inside it, screen readers couldn't reach them. */
  children?: ReactNode;
}

/** The frame of a ticket in a list or carousel. Pressing it opens the ticket. */
export function TicketCard({ icon, title, banner, middle, line, linkText, onPress, style, children }: TicketCardProps) {
  const { colors } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  const content = (
    <Box gap={2}>
      {banner}
      <Box flexDirection="row" alignItems="center" gap={1}>
        {icon}
        <Text variant="md" fontWeight="bold" flex={1}>
          {title}
        </Text>
      </Box>
      {middle ?? <DashedLine dashColor="blueGreen" />}
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={1}>
        <Box flexGrow={1} flexShrink={1}>
          {typeof line === 'string' ? <Text variant="xs">{line}</Text> : line}
        </Box>
        {onPress ? <CardLink>{linkText}</CardLink> : null}
      </Box>
    </Box>
  );
  return (
    <Box
      style={[
        { boxShadow: '0 2px 6px rgba(0, 0, 0, 0.12)' },
        style,
        { paddingHorizontal: 0, paddingVertical: 0 }, // the padding is inside, so that it can be pressed too
        isPressed && { backgroundColor: colors.mint, borderColor: colors.coralGreen },
      ]}
    >
      {onPress ? (
        <PressArea
          accessibilityRole="button"
          onPress={onPress}
          onPressIn={() => setIsPressed(true)}
          onPressOut={() => setIsPressed(false)}
          style={[inside, { borderRadius: 17 }]}
        >
          {content}
        </PressArea>
      ) : (
        <Box style={inside}>{content}</Box>
      )}
      {children}
    </Box>
  );
}

const inside = { paddingHorizontal: SIZES.MD, paddingVertical: SIZES.SM };
