import { renderDuration } from '../../../core/formatting/durations';
import { Box } from '../../../design-system/Box';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import type { BookedSegment, Journeys } from '../../../travel/orders/journeyRecords';
import { summaryItemTexts } from './summaryItemTexts';

/** Where and how long the tickets of a journey are valid, if there is anything to say about it. */
export const InfoBox = ({ singleJourney }: { singleJourney: Journeys }) => (
  <>
    {singleJourney.segments.map((segment) => {
      const { infoMessage } = segment.priceConfiguration;
      if (!infoMessage) return null;
      const validity = getValidity(segment);
      return (
        <Box key={segment.id} paddingHorizontal={3} marginTop={2}>
          <StaticCard colorScheme="blue" padding={2}>
            {validity ? (
              <Text variant="sm" fontWeight="bold">
                {validity}
              </Text>
            ) : null}
            <Text variant="sm">{infoMessage}</Text>
          </StaticCard>
        </Box>
      );
    })}
  </>
);

function getValidity({ priceConfiguration: { summary, authorities } }: BookedSegment): string | undefined {
  if (!summary || !authorities?.includes('VOVAV')) return undefined;
  const zones = summary.from === summary.to ? summary.from : `${summary.from} - ${summary.to}`;
  const duration = summary.validDuration ? `, ${renderDuration(summary.validDuration)}` : '';
  return `${summaryItemTexts('valid_for')} ${zones}${duration}`;
}
