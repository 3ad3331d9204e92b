import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { capitalize } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { Expandable } from '../../../design-system/Expandable';
import { Text } from '../../../design-system/Text';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { BoughtLeg, LegZoneInfo } from '../../../travel/trips/boughtLeg';
import { isExpired } from '../../../travel/trips/tripTimes';
import { tripScreenTexts as text } from '../tripScreenTexts';

/** The zones and their validity, if a single local operator covers the whole journey with zone tickets. */
export function ZoneInfo({ legs }: { legs: BoughtLeg[] }) {
  const rides = legs.filter(isPublicTransportLeg);
  const infos = rides.flatMap(({ zoneInfo }) => zoneInfo ?? []);
  const [first] = infos;
  const operators = new Set(infos.map(({ operator }) => operator));
  if (!first || infos.length < rides.length || operators.size !== 1) return null;
  const zones = [...new Set(infos.flatMap((info) => info.zones))];
  return (
    <Box marginTop={1}>
      <Text variant="md">{`${capitalize(first.operator)} ${zones.join(', ')}`}</Text>
      <Validity {...first} />
    </Box>
  );
}

function Validity({ startTime, endTime, additionalZoneInformation = '' }: LegZoneInfo) {
  const format = (time: string, dateFormat: DateFormat) => getFormattedDate(moment(time), dateFormat);
  if (isExpired(moment(endTime))) {
    return (
      <Text variant="md" fontWeight="bold">
        {`${text('expired')} ${format(endTime, DateFormat.WeekdayDateTime)}`}
      </Text>
    );
  }
  const period = `${format(startTime, DateFormat.Time)}–${format(endTime, DateFormat.Time)}`;
  return (
    <Expandable variant="outline" title={`${text('valid')} ${period}`} marginTop={1}>
      <Text variant="sm">{additionalZoneInformation}</Text>
    </Expandable>
  );
}
