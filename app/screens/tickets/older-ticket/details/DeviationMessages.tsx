import { useState } from 'react';
import { Chevron } from '../../../../components/buttons/Chevron';
import { colors } from '../../../../components/colors';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { ExpandableBox } from '../../../../design-system/ExpandableBox';
import { Text } from '../../../../design-system/Text';
import type { OlderLeg } from '../../../../travel/trips/olderLeg';
import { olderDetailsTexts as text } from '../olderDetailsTexts';

const band = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 6,
  minHeight: 46,
  paddingHorizontal: 12,
  paddingVertical: 6,
  backgroundColor: colors.yellow40,
} as const;

/** Says that a ride is cancelled or changed. Pressing it shows the messages. */
export function DeviationMessages({ leg: { cancellationInfo, messages = [] } }: { leg: OlderLeg }) {
  const [isExpanded, setIsExpanded] = useState(false);
  if (!cancellationInfo && messages.length === 0) return null;
  const count = `${messages.length} ${text(messages.length === 1 ? 'deviation_message' : 'deviation_messages')}`;
  const title = (
    <Text variant="sm" fontWeight="bold" flex={1}>
      {cancellationInfo || count}
    </Text>
  );
  if (messages.length === 0) return <Box style={band}>{title}</Box>;
  return (
    <Box>
      <PressArea
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        onPress={() => setIsExpanded(!isExpanded)}
        style={band}
      >
        {title}
        <Chevron size={24} isFlipped={isExpanded} />
      </PressArea>
      <ExpandableBox isExpanded={isExpanded}>
        <Box gap={1} style={{ backgroundColor: colors.yellow40, paddingHorizontal: 12, paddingBottom: 12 }}>
          {messages.map(({ message }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two can be alike, and none ever moves
            <Text key={index} variant="sm">
              {message}
            </Text>
          ))}
        </Box>
      </ExpandableBox>
    </Box>
  );
}
