import { type ReactNode, useState } from 'react';
import type { ColorValue } from 'react-native';
import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import { getCancellationStatus, isTrainLeg } from '../legs/legPredicates';
import { findHighestSeverity } from '../legs/SituationMessage';
import { getModeOrSubmode } from '../legs/Submode';
import { TravelTagWrapper } from '../legs/TravelTagWrapper';
import { ArrivalTimeAndStopInfo } from './ArrivalTimeAndStopInfo';
import { DepartureTimeAndStopInfo } from './DepartureTimeAndStopInfo';
import type { LivePositionProps } from './live/LivePosition';
import { RideDetails } from './RideDetails';
import { StopRuleMessage } from './StopRuleMessage';
import { TravelPlannerCard } from './TravelPlannerCard';
import { useTimeIndent } from './useTimeIndent';

interface BaseTravelDetailsLegCardProps extends LivePositionProps {
  /** Shown at the top of the card. */
  infoMessages?: ReactNode;
  optionalCardBackground?: ColorValue | undefined;
  /** Shown above the list of intermediate stops. */
  children?: ReactNode;
}

/** The card of one ride: its times, stops and everything else known about it. */
export function BaseTravelDetailsLegCard({
  infoMessages,
  optionalCardBackground,
  children,
  ...live
}: BaseTravelDetailsLegCardProps) {
  const { colors, spacing } = useTheme();
  const timeIndent = useTimeIndent();
  const [cardWidth, setCardWidth] = useState(0);
  const { leg } = live;
  const { line, from, to, situationMessages, submode, mode, operator } = leg;
  return (
    <TravelPlannerCard
      accentColor={line.colour || colors.darkGrey}
      backgroundColor={optionalCardBackground ?? colors.white}
    >
      {infoMessages}
      <DepartureTimeAndStopInfo leg={leg} />
      <Box style={{ marginLeft: timeIndent }}>
        <StopRuleMessage message={from.stopRuleMessage} isIntermediateStop={false} />
        <Box marginTop={2} flexDirection="row">
          <TravelTagWrapper
            size="md"
            mode={getModeOrSubmode(mode, submode)}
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
        <RideDetails {...live} boxesMaxWidth={cardWidth} setCardWidth={setCardWidth}>
          {children}
        </RideDetails>
      </Box>
      <ArrivalTimeAndStopInfo
        leg={leg}
        style={{ marginTop: spacing[3], marginBottom: isTrainLeg(leg) ? 0 : spacing[3] }}
      />
      <Box style={{ marginLeft: timeIndent }}>
        <StopRuleMessage message={to.stopRuleMessage} isIntermediateStop={false} />
      </Box>
    </TravelPlannerCard>
  );
}
