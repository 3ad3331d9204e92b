/*
 * Lays out the line's tag and the time of one journey. Both pieces are built first and then placed
 * in one of two ways: on a single wrapping row, or, if there is a platform or an origin, with the
 * tag on top and those details beside the time beneath it. A cancellation reaches both pieces, as
 * a status on the tag and as a struck-through time.
 */
import { memo } from 'react';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { CancellationStatus } from '../../../travel/legs/CancellationStatus';
import { findHighestSeverity } from '../../../travel/legs/SituationMessage';
import { TravelTagWrapper } from '../../../travel/legs/TravelTagWrapper';
import { getMode } from '../journey/journeyLabels';
import type { StopPlaceJourney } from '../journey/stopPlaceJourney';
import { DepartureOrArrivalTime } from './DepartureOrArrivalTime';

interface LineAndTimeProps {
  journey: StopPlaceJourney;
  platform?: string | undefined;
  /** Where an arriving vehicle comes from, because its label only says where it ends. */
  origin?: string | undefined;
}

/** Memoised: the board re-renders as time passes, but in most of its rows only the time changes. */
export const LineAndTime = memo(({ journey, platform, origin }: LineAndTimeProps) => {
  const { line, scheduledTime, realTime, timezone, cancellation, situations } = journey;
  const tag = (
    <TravelTagWrapper
      size="sm"
      mode={getMode(journey)}
      title={line.name}
      operator={line.operator}
      color={line.colour}
      backgroundColor={line.backgroundColour}
      cancellationStatus={cancellation ? CancellationStatus.FULLY_CANCELLED : CancellationStatus.NOT_CANCELLED}
      situationMessageSeverity={findHighestSeverity(situations)}
    >
      {line.serviceDestination}
    </TravelTagWrapper>
  );
  // This component re-renders itself by its own timer, so the memo around the row doesn't stop the
  // wait from counting down.
  const time = (
    <DepartureOrArrivalTime
      scheduledTime={scheduledTime}
      expectedTime={realTime}
      timezone={timezone}
      cancelled={cancellation}
    />
  );
  if (!platform && !origin) {
    return (
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" width="100%" gap={1}>
        {tag}
        {time}
      </Box>
    );
  }
  // Platform 4 with the origin "from Oslo" reads "4 · from Oslo". With just one of the two, the
  // dot is left out.
  return (
    <Box width="100%" alignItems="flex-start">
      {tag}
      <Box flexDirection="row" alignItems="flex-end" width="100%" gap={1}>
        <Text variant="xs" color="dimGrey" flexShrink={1}>
          <Text variant="xs" color="dimGrey" fontWeight="bold">
            {platform}
          </Text>
          {platform && origin ? ` · ${origin}` : origin}
        </Text>
        {time}
      </Box>
    </Box>
  );
});
