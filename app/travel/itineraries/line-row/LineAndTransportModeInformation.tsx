import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { Leg } from '../../legs/Leg';
import { LegMode } from '../../legs/LegMode';
import { getCancellationStatus, isPublicTransportLeg, isWalkLeg } from '../../legs/legPredicates';
import { findHighestSeverity } from '../../legs/SituationMessage';
import { getModeOrSubmode } from '../../legs/Submode';
import { TransportModeChip } from '../../legs/TransportModeChip';
import { TransportModeIcon } from '../../legs/TransportModeIcon';
import { TravelTagWrapper } from '../../legs/TravelTagWrapper';
import { getDurationString, getLegDurationInMinutes, isOnlyWalk } from '../formatting/itineraryTimes';
import type { ItineraryV2 } from '../itineraryV2';
import { Delimiter } from '../leg-overview/Delimiter';
import { getCandidateLegs, getLegsToShow, getPublicTransportLegs } from './legsToShow';

const Spacing = () => <Box marginLeft={1} />;

interface LegItemProps {
  leg: Leg;
  isSinglePublicTransportLeg: boolean;
  hasMoreLegs: boolean;
  isNextLegWalk: boolean;
  isLastShownLeg: boolean;
}

function LegItem({ leg, isSinglePublicTransportLeg, hasMoreLegs, isNextLegWalk, isLastShownLeg }: LegItemProps) {
  const hasArrow = isLastShownLeg ? hasMoreLegs : !isNextLegWalk;
  if (isPublicTransportLeg(leg)) {
    const { line, mode, submode, operator, situationMessages } = leg;
    return (
      <>
        <TravelTagWrapper
          size="sm"
          mode={getModeOrSubmode(mode, submode)}
          operator={operator}
          title={line.name}
          cancellationStatus={getCancellationStatus(leg)}
          situationMessageSeverity={findHighestSeverity(situationMessages)}
          color={line.colour}
          backgroundColor={line.backgroundColour}
        >
          {isSinglePublicTransportLeg ? line.serviceDestination : undefined}
        </TravelTagWrapper>
        {hasArrow ? <Delimiter /> : isNextLegWalk && <Spacing />}
      </>
    );
  }
  if (isWalkLeg(leg)) {
    return (
      <>
        <TravelTagWrapper size="sm" mode={LegMode.WALK} title={String(getLegDurationInMinutes(leg.duration))} />
        <Spacing />
        {isLastShownLeg && hasMoreLegs && <Delimiter />}
      </>
    );
  }
  if (leg.mode !== LegMode.UNKNOWN) return null;
  return (
    <>
      <TransportModeIcon mode={leg.mode} />
      {hasArrow && <Delimiter />}
    </>
  );
}

const MoreLegsIndicator = ({ num }: { num: number }) => (
  <Box borderWidth={1} borderStyle="solid" borderColor="steel" borderRadius="xl" paddingHorizontal={1}>
    <Text variant="xs" allowFontScaling={false}>
      + {num}
    </Text>
  </Box>
);

/** The journey's vehicles and walks at a glance. */
export function LineAndTransportModeInformation({ itinerary: { legs } }: { itinerary: ItineraryV2 }) {
  if (isOnlyWalk(legs)) return <WalkOnly legs={legs} />;
  const candidates = getCandidateLegs(legs);
  const rides = getPublicTransportLegs(legs);
  const shown = getLegsToShow(candidates, rides);
  const left = candidates.length - shown.length;
  return (
    <Box flexDirection="row" alignItems="center">
      {shown.map((leg, index) => (
        <LegItem
          key={leg.id}
          leg={leg}
          isSinglePublicTransportLeg={rides.length === 1 && candidates.length <= 3}
          hasMoreLegs={left > 0}
          isNextLegWalk={!isWalkLeg(leg) && shown[index + 1]?.mode === LegMode.WALK}
          isLastShownLeg={index === shown.length - 1}
        />
      ))}
      {left > 0 && <MoreLegsIndicator num={left} />}
    </Box>
  );
}

function WalkOnly({ legs }: { legs: Leg[] }) {
  const { days, hours, minutes } = legs[0]?.duration ?? { days: 0, hours: 0, minutes: 0 };
  return (
    <Box flexDirection="row" alignItems="center">
      {legs.filter(isWalkLeg).map(({ id }) => (
        <TransportModeChip key={id} mode={LegMode.WALK} backgroundColor="white" fillColor="darkGrey" />
      ))}
      <Text variant="sm"> {getDurationString(days, hours, minutes)}</Text>
    </Box>
  );
}
