/*
 * Reports disturbed trains that call in Sweden. The handler takes the hops under way or leaving
 * soon, reduces them to their trips, keeps those that are cancelled, replaced or clearly late, and
 * builds one item for each trip.
 */
import type { Routes } from '../router.ts';
import { formatMinute, getSituationMessages, getTrainNumber } from './buildItinerary.ts';
import { getMinute } from './foundItineraries.ts';
import { getHops, type Trip } from './timetable.ts';

/**
 * One Swedish call is enough, so trains across the border count too.
 */
const isSwedish = ({ calls, line }: Trip) =>
  line.mode === 'TRAIN' && calls.some(({ stop }) => stop.timezone === 'Europe/Stockholm');

const HOURS_AHEAD = 4;
/** Delays up to this many minutes aren't reported. */
const USUAL_DELAY = 5;

function describe(trip: Trip) {
  const [known] = getSituationMessages(trip);
  if (trip.isCancelled) return { eventType: 'TRAIN_CANCELLED', description: known?.description, cause: null };
  if (trip.isReplaced) return { eventType: 'TRAIN_CHANGED_ROUTE', description: known?.description, cause: null };
  // Relies on the handler's filter: a trip that gets this far is more than 5 minutes late. Any
  // other would be reported as 0 minutes late, for example.
  const description = `Toget er ${trip.delay} min forsinket.`;
  return { eventType: 'TRAIN_DELAYED', description, cause: known?.description ?? null };
}

/** Delayed and cancelled trains from, to or in Sweden that haven't arrived yet. */
export const swedishDeviationRoutes: Routes = {
  'GET /deviation/operational-information/train/se': ({ world }) => {
    const now = getMinute(world);
    // With `now` at 600, a hop stays if it arrives after 600 and departs before 840, in real time.
    const hops = getHops(now, now).filter(
      ({ arrival, departure }) => arrival > now && departure < now + HOURS_AHEAD * 60,
    );
    // The hops of a trip share one Trip object, so the set leaves each trip once.
    const trips = [...new Set(hops.map(({ trip }) => trip))]
      .filter(isSwedish)
      .filter(({ isCancelled, isReplaced, delay }) => isCancelled || isReplaced || delay > USUAL_DELAY);
    const items = trips.map((trip) => {
      const { description, cause, eventType } = describe(trip);
      const names = trip.calls.map(({ stop }) => stop.name);
      // Calls hold scheduled times, so the delay is added first: at 10:05, a call at 10:00 with a
      // delay of 8 is still ahead.
      const next = trip.calls.findIndex(({ time }) => time + trip.delay > now);
      // Rounds down to five minutes, so 10:13 becomes 10:10 and repeated requests show a steady
      // time.
      const updated = formatMinute(now - (now % 5));
      return {
        uuid: trip.id,
        nominalDate: trip.date,
        createdAt: updated,
        updatedAt: updated,
        allStops: names,
        firstAffectedStopName: names[Math.max(0, next)],
        lastAffectedStopName: names.at(-1),
        firstRouteStopTime: formatMinute(trip.calls[0]?.time ?? now),
        lastRouteStopTime: formatMinute(trip.calls.at(-1)?.time ?? now),
        message: { description, cause },
        trainCode: getTrainNumber(trip),
        eventType,
        lineTag: {
          type: 'REGION_TRAIN',
          description: trip.line.name,
          color: trip.line.colour,
          backgroundColor: '#ffffff',
        },
      };
    });
    return { json: items };
  },
};
