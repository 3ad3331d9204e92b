import { GreyLine } from '../../../components/layout/GreyLine';
import { Box } from '../../../design-system/Box';
import { Expandable } from '../../../design-system/Expandable';
import { LineTagIcon } from '../../../design-system/LineTagIcon';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { StatusCircleIndicator } from '../../../travel/leg-cards/live/StatusCircleIndicator';
import { getAffectedStopString, getTimeFromString, getTrainStatus } from './describeDeviations';
import { deviationSwedenTexts as text } from './deviationSwedenTexts';
import type { TrafficInfo } from './trafficInfo';

interface DeviationProps {
  infoItem: TrafficInfo;
}

const getSpokenStatus = (infoItem: TrafficInfo) =>
  `${getTrainStatus(infoItem).information} ${getAffectedStopString(infoItem)}`.replace('–', ` ${text('to')} `);

/** A train with its disruption. */
export function DeviationExpandable({ infoItem }: DeviationProps) {
  const { trainCode, allStops } = infoItem;
  const title = `${trainCode} ${text('to')} ${allStops.at(-1) ?? ''}`;
  return (
    <Expandable
      size="sm"
      variant="card"
      marginBottom={2}
      padding={0.5}
      title={<DeviationTitle infoItem={infoItem} />}
      accessibilityLabel={`${title}. ${getSpokenStatus(infoItem)}`}
    >
      <DeviationContent infoItem={infoItem} />
    </Expandable>
  );
}

function DeviationTitle({ infoItem }: DeviationProps) {
  const { colors } = useTheme();
  const { trainCode, allStops, lineTag } = infoItem;
  const { color, information } = getTrainStatus(infoItem);
  return (
    <Box flex={1} paddingVertical={1}>
      <Box flexDirection="row" alignItems="center">
        <LineTagIcon
          variant="local-train"
          size="sm"
          marginRight={1}
          padding={1}
          style={{ borderRadius: 9, backgroundColor: lineTag.color }}
        />
        <Text variant="sm" fontWeight="bold" flexShrink={1}>
          {`${trainCode} `}
          <Text variant="sm" fontWeight="normal">{`${text('to')} `}</Text>
          {allStops.at(-1)}
        </Text>
      </Box>
      <Box flexDirection="row" paddingTop={2}>
        <StatusCircleIndicator color={colors[color]} />
        <Text variant="sm" marginLeft={1} flexShrink={1}>
          {`${information} ${getAffectedStopString(infoItem)}`}
        </Text>
      </Box>
    </Box>
  );
}

function DeviationContent({ infoItem: { message, updatedAt, ...infoItem } }: DeviationProps) {
  const time = getTimeFromString(updatedAt);
  const spokenUpdate = `${text('latest_update').replace('kl.', '')}${text('clock')} ${time}`;
  return (
    <Box>
      <GreyLine style={{ width: 'auto' }} />
      <DeviationRoute {...infoItem} />
      {message.description ? (
        <Text variant="sm" marginTop={2}>
          {message.description}
        </Text>
      ) : null}
      {message.cause ? (
        <Text variant="sm" paddingTop={2}>
          <Text variant="sm" fontWeight="bold">{`${text('reason')}:`}</Text>
          {` ${message.cause}`}
        </Text>
      ) : null}
      <Text variant="sm" fontStyle="italic" opacity={0.7} paddingTop={2} accessibilityLabel={spokenUpdate}>
        {`${text('latest_update')} ${time}`}
      </Text>
    </Box>
  );
}

type RouteProps = Pick<TrafficInfo, 'allStops' | 'firstRouteStopTime' | 'lastRouteStopTime'>;

function DeviationRoute({ allStops, firstRouteStopTime, lastRouteStopTime }: RouteProps) {
  const [first, last] = [allStops[0], allStops.at(-1)];
  if (!first || !last) return null;
  const [start, end] = [firstRouteStopTime, lastRouteStopTime].map(getTimeFromString);
  const spoken = `${first} ${text('to')} ${last}. ${text('departure')} ${start} ${text('and')} ${text('arrival')} ${end}`;
  return (
    <Box
      flexDirection="row"
      justifyContent="space-between"
      gap={2}
      marginTop={2}
      accessible
      accessibilityLabel={spoken}
    >
      <Text variant="sm" fontWeight="bold" flexShrink={1}>{`${first}–${last}`}</Text>
      <Text variant="sm" fontWeight="bold">{`${start}–${end}`}</Text>
    </Box>
  );
}
