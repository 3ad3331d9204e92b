import { DashedLine } from '../../../../components/layout/DashedLine';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { olderDetailsTexts as text } from '../olderDetailsTexts';

interface WaitingTimeProps {
  waitingTime: string | undefined;
  /** Given only if the traveller may use the zone's local transport while waiting. */
  zoneInfo?: string | undefined;
  operator?: string | undefined;
}

/** The wait between two rides. */
export const WaitingTime = ({ waitingTime, zoneInfo, operator }: WaitingTimeProps) => (
  <Box flexDirection="row" alignItems="center" gap={2} minHeight={84}>
    <Box width={31} alignItems="center" alignSelf="stretch">
      <DashedLine
        dashColor="rgb(151, 151, 151)"
        dashLength={3.5}
        dashThickness={3.5}
        dashGap={2.8}
        dashStyle={{ borderRadius: 2 }}
        style={{ width: 4, height: '100%' }}
      />
    </Box>
    <Box flex={1}>
      {zoneInfo && operator ? (
        <Text variant="sm">{text('is_valid_for_zone_travel_with_operator')(operator)}</Text>
      ) : (
        <>
          <Text variant="sm">{text('ticket_waitingtime')}</Text>
          <Text variant="sm">{waitingTime ?? '-'}</Text>
        </>
      )}
    </Box>
  </Box>
);
