import moment from 'moment-timezone';
import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { getSpeechLanguageProps } from '../../../platform/pageLanguage';
import { getDisplayTextOfLegMode } from '../../../travel/legs/modalityTexts';
import type { OriginalLeg, PublicTransportOriginalLeg } from '../../../travel/legs/OriginalItinerary';
import {
  getFirstAndLastLeg,
  isPublicTransportOriginalLeg,
  mapOriginalLegModeToLegMode,
} from '../../../travel/legs/originalLegs';
import {
  ItineraryLegsTransportationOverview,
  type LegsOverviewProps,
} from './leg-overview/ItineraryLegsTransportationOverview';
import { StationPairWithTime, StationPairWithTimeCompact } from './leg-overview/StationPairWithTime';
import { summaryItemTexts as text } from './summaryItemTexts';

interface LegsHeaderItemProps extends LegsOverviewProps {
  legs: readonly [OriginalLeg, ...OriginalLeg[]];
  isNotActive?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The rides of a booking, with stations, times and operators. */
export const LegsHeaderItem = (props: LegsHeaderItemProps) => (
  <LegsHeaderItemInternal {...props} hasOverview StationPair={StationPairWithTime} />
);

/** Two lines shorter, and without a timeline for a single segment. */
export const LegsHeaderItemCompact = (props: LegsHeaderItemProps) => (
  <LegsHeaderItemInternal
    {...props}
    hasOverview={props.legsPerSegments?.length !== 1}
    StationPair={StationPairWithTimeCompact}
  />
);

interface InternalProps extends LegsHeaderItemProps {
  hasOverview: boolean;
  StationPair: (props: Parameters<typeof StationPairWithTime>[0]) => ReactElement;
}

function LegsHeaderItemInternal({ isNotActive = false, style, hasOverview, StationPair, ...overview }: InternalProps) {
  const { first, last } = getFirstAndLastLeg(overview.legs);
  const operators = getFilteredModeWithOperator(overview.legs);
  const [from, to] = [getStationName(first, 'from'), getStationName(last, 'to')];
  const departure = getFormattedDate(moment(first.departureScheduled), DateFormat.WeekdayDateTimeForTables);
  const arrival = getFormattedDate(moment(last.arrivalScheduled), DateFormat.Time);
  return (
    <View
      {...getSpeechLanguageProps()}
      accessible={!isNotActive}
      accessibilityRole="summary"
      accessibilityLabel={`${text('from')} ${from} ${text('to')} ${to}. ${operators}. ${departure} – ${arrival}.`}
      aria-hidden={isNotActive}
      style={[{ paddingHorizontal: overview.horizontalMargin, opacity: isNotActive ? 0.5 : 1 }, style]}
    >
      {hasOverview && <ItineraryLegsTransportationOverview {...overview} />}
      <StationPair
        from={from}
        to={to}
        departureTime={first.departureScheduled}
        arrivalTime={last.arrivalScheduled}
        operators={operators}
      />
    </View>
  );
}

const getStationName = (leg: OriginalLeg, end: 'from' | 'to') =>
  isPublicTransportOriginalLeg(leg) ? leg[end].displayName : '';

const getModeWithOperator = ({ mode, operator }: PublicTransportOriginalLeg) =>
  `${getDisplayTextOfLegMode(mapOriginalLegModeToLegMode(mode))} ${text('with')} ${operator.name}`;

/** For example "Tog med Tavo og Buss med Tavo Buss". Skips walks, which have no operator. */
export function getFilteredModeWithOperator(legs: readonly OriginalLeg[]): string {
  const entries = [...new Set(legs.filter(isPublicTransportOriginalLeg).map(getModeWithOperator))];
  const last = entries.pop() ?? '';
  return entries.length > 0 ? `${entries.join(', ')} ${text('and')} ${last}` : last;
}
