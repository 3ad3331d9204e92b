/*
 * Shows one platform as a heading, its situation messages and its journeys. A press opens the
 * journey's details and is then recorded as an analytics event. Unlike the merged list for large
 * stops, it needs no lookup of the platform, because all rows belong to the same `quay`.
 */
import type { Moment } from 'moment-timezone';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { SituationMessages } from '../../../travel/leg-cards/live/SituationMessages';
import { type DeparturesOrArrivals, isDeparture } from '../journey/departuresOrArrivals';
import type { QuayWithStopPlaceJourneys } from '../journey/stopPlaceJourney';
import type { TimetablePlace } from '../search/toStopPlace';
import { JourneyList } from './JourneyList';
import { openJourneyDetails } from './openJourneyDetails';

const analyticsEvents = createAnalyticsEvents('DA_JOURNEY_CLICKED');

interface TimetableQuayProps {
  place: TimetablePlace;
  quay: QuayWithStopPlaceJourneys;
  departuresOrArrivals: DeparturesOrArrivals;
  searchTime: Moment;
}

/** Departures or arrivals at one platform. */
export function TimetableQuay({ place, quay, departuresOrArrivals, searchTime }: TimetableQuayProps) {
  const navigation = useNavigation();
  // Kept in the order of the answer. The first journey's line also goes to the situation messages,
  // and is undefined if the list is empty.
  const journeys = isDeparture(departuresOrArrivals) ? quay.departures : quay.arrivals;
  return (
    <Box marginTop={3}>
      <Text variant="md" accessibilityRole="header">
        <Text variant="md" fontWeight="bold">
          {quay.platform}
        </Text>
        {quay.description ? ` ${quay.description}` : ''}
      </Text>
      <SituationMessages messages={quay.situations} line={journeys[0]?.line} />
      <Box marginTop={1}>
        <JourneyList
          journeys={journeys}
          searchTime={searchTime}
          departuresOrArrivals={departuresOrArrivals}
          onJourneyPressed={(journey) => {
            // `quay` and `place` go along because the journey object alone doesn't say at which
            // platform it was chosen.
            openJourneyDetails(navigation, journey, quay, place, departuresOrArrivals);
            analyticsEvents.DA_JOURNEY_CLICKED();
          }}
        />
      </Box>
    </Box>
  );
}
