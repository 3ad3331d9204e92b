/** @jest-environment node */
import { createWorld } from '../createWorld.ts';
import { findTrip } from '../travel/timetable.ts';
import { buyTrip } from './buyTrip.ts';
import { pastTripRoutes } from './pastTrips.ts';
import { type BoughtTrip, tripRoutes } from './trips.ts';

const MINUTE = 60_000;
const KARI = '100001';

test.each([
  [{ delay: 9, isCancelled: false }, 9],
  [{ delay: 55, isCancelled: false }, 55],
  [{ delay: 180, isCancelled: false }, 180],
  // The ticket is valid on the next train.
  [{ delay: 0, isCancelled: true }, 240],
])('a late or cancelled train’s trip moves to the completed ones later: %j', async (change, longer) => {
  const { delay } = change;
  const world = createWorld(new Date('2026-12-21T10:00:00Z'));
  const { itinerary, latestValidTo } = await buyTrip(world, {
    from: 'OSL',
    to: 'HAM',
    date: '2026-12-22T11:30:00+01:00',
  });
  const setTime = (minutes: number) => {
    world.now = () => new Date(Date.parse(latestValidTo) + minutes * MINUTE);
  };
  const getList = (routes: typeof tripRoutes, address: string) => {
    const call = {
      world,
      url: new URL('http://backend/'),
      params: { userId: KARI },
      userId: KARI,
      request: { headers: {} },
    };
    const answer = routes[`GET /user/users/:userId/${address}`]?.(call as never);
    return (answer as { json: { trips: BoughtTrip[] } }).json.trips.map((trip) => {
      const lateness = Date.parse(trip.itinerary?.arrivalTime ?? '') - Date.parse(latestValidTo);
      return lateness / MINUTE;
    });
  };
  setTime(0);
  const { id = '', startDate = '' } = itinerary?.legs[0]?.serviceJourney ?? {};
  Object.assign(findTrip(id, startDate, world.now().getTime() / MINUTE) ?? {}, change);
  setTime(longer + 60);
  expect([getList(tripRoutes, 'trips'), getList(pastTripRoutes, 'trips/completed')]).toEqual([[delay], []]);
  setTime(longer + 180);
  expect([getList(tripRoutes, 'trips'), getList(pastTripRoutes, 'trips/completed')]).toEqual([[], [delay]]);
});
