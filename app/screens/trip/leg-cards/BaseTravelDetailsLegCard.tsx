import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import { TravelTagWrapper } from '../../../components/TravelTagWrapper';
import type { PublicTransportLeg } from '../../../core/travel/Leg';
import { getCancellationStatus } from '../../../core/travel/legPredicates';
import { findHighestSeverity } from '../../../core/travel/SituationMessage';
import { Submode } from '../../../core/travel/Submode';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { isDelayedAtLeastOneMinute } from '../../travel-planner/api/delays';
import { convertStringToFormattedTime } from '../../travel-planner/formatting/itineraryTimes';
import { changeDepartureTexts as text } from './changeDepartureTexts';
import { IntermediateStopsList } from './IntermediateStopsList';
import { SituationMessages } from './SituationMessages';
import { StopRuleMessage } from './StopRuleMessage';
import { TimeAndStopInfo } from './TimeAndStopInfo';
import { TransportAndPlatformInfo } from './TransportAndPlatformInfo';
import { TravelPlannerCard } from './TravelPlannerCard';

interface BaseTravelDetailsLegCardProps {
  leg: PublicTransportLeg;
  /** Stands on top of the card. */
  infoMessages?: ReactNode;
  optionalCardBackground?: ColorValue | undefined;
  /** Stands above the stops on the way. */
  children?: ReactNode;
}

const spokenTexts = {
  departure: { usual: 'departure', old: 'original_departure', changed: 'new_departure_time' },
  arrival: { usual: 'arrival', old: 'original_arrival_time', changed: 'new_arrival_time' },
} as const;

/** Such as "Avgang 10:05" or "Original avgangstid: 10:05. Ny avgangstid: 10:12". */
export function getAccessibilityLabel(
  side: keyof typeof spokenTexts,
  scheduled: string,
  realTime: string | undefined,
  timezone: string,
): string {
  const { usual, old, changed } = spokenTexts[side];
  const format = (time: string) => convertStringToFormattedTime(time, timezone);
  if (!realTime || !isDelayedAtLeastOneMinute(scheduled, realTime)) return `${text(usual)} ${format(scheduled)}`;
  return `${text(old)} ${format(scheduled)}. ${text(changed)} ${format(realTime)}`;
}

/** One ride: when and where it begins and ends, and all that is known of it. */
export function BaseTravelDetailsLegCard({
  leg,
  infoMessages,
  optionalCardBackground,
  children,
}: BaseTravelDetailsLegCardProps) {
  const { colors } = useTheme();
  const { line, from, to, situationMessages, submode, mode, operator } = leg;
  return (
    <TravelPlannerCard
      accentColor={line.colour || colors.darkGrey}
      backgroundColor={optionalCardBackground ?? colors.white}
    >
      {infoMessages}
      <TimeAndStopInfo
        scheduledTime={leg.departureScheduled}
        actualTime={leg.departureRealTime}
        timezone={from.timezone}
        displayName={from.displayName}
        accessibilityLabel={getAccessibilityLabel(
          'departure',
          leg.departureScheduled,
          leg.departureRealTime,
          from.timezone,
        )}
      />
      <TransportAndPlatformInfo leg={leg} />
      <Box marginLeft={9}>
        <StopRuleMessage message={from.stopRuleMessage} isIntermediateStop={false} />
        <Box marginTop={2} flexDirection="row">
          <TravelTagWrapper
            size="md"
            mode={submode === Submode.NONE ? mode : submode}
            title={line.name}
            operator={operator}
            backgroundColor={line.backgroundColour}
            color={line.colour}
            cancellationStatus={getCancellationStatus(leg)}
            situationMessageSeverity={findHighestSeverity(situationMessages)}
          >
            {line.serviceDestination}
          </TravelTagWrapper>
        </Box>
        <SituationMessages messages={situationMessages} line={line} />
        {children}
        <IntermediateStopsList leg={leg} />
      </Box>
      <Box marginTop={3}>
        <TimeAndStopInfo
          scheduledTime={leg.arrivalScheduled}
          actualTime={leg.arrivalRealTime}
          timezone={to.timezone}
          displayName={to.displayName}
          accessibilityLabel={getAccessibilityLabel('arrival', leg.arrivalScheduled, leg.arrivalRealTime, to.timezone)}
        />
        <TransportAndPlatformInfo leg={leg} isArrival />
        <Box marginLeft={9}>
          <StopRuleMessage message={to.stopRuleMessage} isIntermediateStop={false} />
        </Box>
      </Box>
    </TravelPlannerCard>
  );
}
