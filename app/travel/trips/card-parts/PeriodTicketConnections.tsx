import type { StyleProp, ViewStyle } from 'react-native';
import { notNull } from '../../../core/decoding/objects';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { Ticket } from '../olderTicket';

interface PeriodTicketConnectionsProps {
  ticket: Pick<Ticket, 'periodTicketConnections' | 'periodTicketConnectionFrom' | 'periodTicketConnectionTo'>;
  textStyle: 'small' | 'medium';
  style?: StyleProp<ViewStyle>;
}

/** Routes of other companies that are included in a season ticket. */
export function PeriodTicketConnections({ ticket, textStyle, style }: PeriodTicketConnectionsProps) {
  const { periodTicketConnections: all, periodTicketConnectionFrom: from, periodTicketConnectionTo: to } = ticket;
  const connections = all?.length ? all : [from, to].filter(notNull);
  if (connections.length === 0) return null;
  return (
    <Box style={style}>
      {connections.map(({ description }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two can be alike, and none ever moves
        <Text key={index} variant={textStyle === 'small' ? 'sm' : 'md'}>
          {`+ ${description}`}
        </Text>
      ))}
    </Box>
  );
}
