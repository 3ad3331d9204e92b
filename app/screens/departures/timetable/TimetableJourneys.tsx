/*
 * Merges the journeys of several platforms into one list and remembers which platform each came
 * from. That map supplies both the platform shown in a row and the one passed on when the row is
 * pressed.
 */
import type { Moment } from 'moment-timezone';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { type DeparturesOrArrivals, isDeparture } from '../journey/departuresOrArrivals';
import type { QuayWithStopPlaceJourneys } from '../journey/stopPlaceJourney';
import type { TimetablePlace } from '../search/toStopPlace';
import { JourneyList } from './JourneyList';
import { openJourneyDetails } from './openJourneyDetails';

interface TimetableJourneysProps {
  place: TimetablePlace;
  quays: readonly QuayWithStopPlaceJourneys[];
  departuresOrArrivals: DeparturesOrArrivals;
  searchTime: Moment;
}

/** All platforms of a large stop in one list, sorted by time. */
export function TimetableJourneys({ place, quays, departuresOrArrivals, searchTime }: TimetableJourneysProps) {
  const navigation = useNavigation();
  // Keyed by object instead of id, because a run can be listed at two platforms.
  const quaysByJourney = new Map(
    quays.flatMap((quay) =>
      (isDeparture(departuresOrArrivals) ? quay.departures : quay.arrivals).map((journey) => [journey, quay] as const),
    ),
  );
  // Sorts by real time, so a train planned for 11:20 but expected at 11:50 comes after one at
  // 11:40. The spread makes a new array, so the quays' own lists keep their order, and equal times
  // stay in platform order.
  const journeys = [...quaysByJourney.keys()].sort((a, b) => Date.parse(a.realTime) - Date.parse(b.realTime));
  return (
    <Box marginTop={2}>
      <JourneyList
        journeys={journeys}
        quaysByJourney={quaysByJourney}
        searchTime={searchTime}
        departuresOrArrivals={departuresOrArrivals}
        onJourneyPressed={(journey) => {
          // Works because `JourneyList` returns the very object it was given; a copy would find no
          // platform and the press would do nothing.
          const quay = quaysByJourney.get(journey);
          if (quay) openJourneyDetails(navigation, journey, quay, place, departuresOrArrivals);
        }}
      />
    </Box>
  );
}
