/*
 * Renders journeys in the order given, grouped by day, with a heading for each day where one is
 * needed. It doesn't sort, so the caller decides the order. `createJourneySections` splits the
 * list relative to `searchTime`, and each row hands its own journey object back through
 * `onJourneyPressed`. Callers may rely on that identity to look the journey up again.
 */
import type { Moment } from 'moment-timezone';
import { useDeferredValue } from 'react';
import { colors } from '../../../components/colors';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { departuresTexts } from '../departuresTexts';
import { type DeparturesOrArrivals, isDeparture } from '../journey/departuresOrArrivals';
import type { QuayWithStopPlaceJourneys, StopPlaceJourney } from '../journey/stopPlaceJourney';
import { StopPlaceItem } from '../rows/StopPlaceItem';
import { createJourneySections } from './createJourneySections';

interface JourneyListProps {
  journeys: readonly StopPlaceJourney[];
  /** If given, each row shows its platform. */
  quaysByJourney?: ReadonlyMap<StopPlaceJourney, QuayWithStopPlaceJourneys>;
  /**
   * The moment the day titles are relative to, not necessarily the current time.
   */
  searchTime: Moment;
  onJourneyPressed: (journey: StopPlaceJourney) => void;
  departuresOrArrivals: DeparturesOrArrivals;
}

/** Rows rendered first, more than fit on a screen. A large station's board takes seconds to render on slow phones. */
const DRAWN_FIRST = 10;

export function JourneyList({
  journeys,
  quaysByJourney,
  searchTime,
  onJourneyPressed,
  departuresOrArrivals,
}: JourneyListProps) {
  // False in the first render and true in a deferred one that follows. With 25 journeys, 10 rows
  // appear first and the other 15 after that, without blocking the first paint.
  const areAllDrawn = useDeferredValue(true, false);
  const sections = createJourneySections(areAllDrawn ? journeys : journeys.slice(0, DRAWN_FIRST), searchTime);
  const nothing = departuresTexts(isDeparture(departuresOrArrivals) ? 'no_departures_today' : 'no_arrivals_today');
  return sections.map(({ title, data }) => (
    <Box key={title}>
      {sections.length > 1 && title !== '' && <DayChip title={title} />}
      {data.map((journey) => {
        // Looks up by object identity, so the map's keys must be the same objects as in
        // `journeys`. Without a map the platform is undefined.
        const platform = quaysByJourney?.get(journey)?.platform;
        return (
          // The box keeps each card at its natural height. The key includes the platform, because a train can be listed
          // at two.
          <Box key={[journey.serviceJourneyId, journey.scheduledTime, platform].join()}>
            <StopPlaceItem
              journey={journey}
              platform={platform}
              onPress={() => onJourneyPressed(journey)}
              departuresOrArrivals={departuresOrArrivals}
            />
          </Box>
        );
      })}
      {data.length === 0 && (
        <Text variant="sm" marginVertical={1}>
          {nothing}
        </Text>
      )}
    </Box>
  ));
}

const DayChip = ({ title }: { title: string }) => (
  <Box
    alignSelf="flex-start"
    marginTop={1}
    marginBottom={1}
    style={{ borderRadius: 8, paddingHorizontal: 12, paddingVertical: 3, backgroundColor: colors.blueGrey10 }}
  >
    <Text variant="sm" fontWeight="bold" accessibilityRole="header">
      {title}
    </Text>
  </Box>
);
