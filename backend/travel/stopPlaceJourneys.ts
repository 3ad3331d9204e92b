/*
 * Answers with the departure or arrival board of one stop. The handler picks the hops that leave
 * or reach the stop from the requested minute on, sorts and limits them, and groups them by
 * platform name into quays. Hops carry real times, so scheduled ones are worked back from the
 * trip's delay.
 */
import moment from 'moment-timezone';
import { HttpError, type Routes } from '../router.ts';
import { buildLine, formatMinute, getPlatform, getSituationMessages } from './buildItinerary.ts';
import { getMinute } from './foundItineraries.ts';
import { findStop } from './references.ts';
import type { Stop } from './stops.ts';
import { getHops, type Hop } from './timetable.ts';

const MOST_JOURNEYS = 40;
/** The most departures per platform at small stops, where the app lists platforms below each other. */
const MOST_AT_A_QUAY = 6;
const SMALL = 4;

/**
 * Used when getPlatform gives no track. The key is the mode of the line, so a train trip without a
 * track is shown at the replacement bus.
 */
const WHERE_OTHERS_STOP = {
  TRAIN: { platform: 'Buss for tog', description: 'fra bussholdeplassen ved stasjonen' },
  BUS: { platform: 'Bussholdeplass' },
  METRO: { platform: 'T-bane' },
  TRAM: { platform: 'Trikkeholdeplass' },
  WATER: { platform: 'Kai' },
};

function getQuay(stop: Stop, { trip }: Hop): { platform: string; description?: string } {
  const track = getPlatform(stop, trip);
  return track ? { platform: `Spor ${track}` } : WHERE_OTHERS_STOP[trip.line.mode];
}

const getMode = ({ trip }: Hop) => ({
  transportMode: trip.line.mode,
  transportSubmode: trip.isReplaced ? 'RAIL_REPLACEMENT_BUS' : 'NONE',
});

/**
 * `time` is the real time: 10:07 with a delay of 7 gives 10:00 as the scheduled time.
 */
const buildJourney = (hop: Hop, time: number) => ({
  ...getMode(hop),
  scheduledTime: formatMinute(time - hop.trip.delay),
  realTime: formatMinute(time),
  line: buildLine(hop.trip),
  situations: getSituationMessages(hop.trip),
  serviceJourneyId: hop.trip.id,
  forBoarding: true,
  forAlighting: true,
  cancellation: hop.trip.isCancelled,
  date: hop.trip.date,
});

export const stopPlaceJourneyRoutes: Routes = {
  'POST /itinerary/api/travel-planner/stop-place/journeys': ({ body, world }) => {
    const stop = findStop(body.references);
    if (!stop) {
      const message = 'Herfra går det verken tog eller buss. Velg en stasjon eller en holdeplass.';
      throw new HttpError(404, message, 'NO_DEPARTURES_FOUND');
    }
    const time = moment.tz(String(body.startTime), moment.ISO_8601, 'Europe/Oslo');
    if (!time.isValid()) throw new HttpError(400, 'startTime is needed');
    // Rounds down, so at 11:00:40 the departures of 11:00 are still listed.
    const start = Math.floor(time.valueOf() / 60_000);
    const modes: string[] = body.includeModes ?? [];
    const isArrival = body.departuresOrArrivals === 'ARRIVALS';
    const getTime = ({ arrival, departure }: Hop) => (isArrival ? arrival : departure);

    // getHops returns a cached array, so filtering first matters: it makes the copy that sort may
    // reorder. The sort is needed for arrivals, as the cache is ordered by departure. Comparing
    // real times keeps a late trip that was scheduled before the start.
    const hops = getHops(start, getMinute(world))
      .filter((hop) => (isArrival ? hop.to : hop.from) === stop.key && getTime(hop) >= start)
      .filter(({ trip }) => modes.length === 0 || modes.includes(trip.line.mode))
      .sort((a, b) => getTime(a) - getTime(b))
      .slice(0, MOST_JOURNEYS);
    const getPlace = (hop: Hop) => getQuay(stop, hop).platform;
    const quayCount = new Set(hops.map(getPlace)).size;
    // With 3 quays the 18 earliest hops remain, shared between them; with 5 quays nothing more is
    // cut.
    const shown = quayCount > SMALL ? hops : hops.slice(0, quayCount * MOST_AT_A_QUAY);
    // Groups keep the order of their first hop, so the quay with the earliest time comes first. No
    // group is empty, which is why `group[0]` can be cast below.
    const byQuay = Map.groupBy(shown, getPlace);
    const quays = [...byQuay.values()].map((group) => {
      const journeys = group.map((hop) => ({ ...buildJourney(hop, getTime(hop)), timezone: stop.timezone }));
      return {
        ...getQuay(stop, group[0] as Hop),
        ...getMode(group[0] as Hop),
        situations: [],
        departures: isArrival ? [] : journeys,
        arrivals: isArrival ? journeys : [],
        nsrStopPlaceCode: stop.reference.code,
      };
    });
    return { json: { name: stop.name, quays } };
  },
};
