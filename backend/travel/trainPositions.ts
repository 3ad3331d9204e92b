import type { Routes } from '../router.ts';
import { getMinute } from './foundItineraries.ts';
import { getDistance, type Position } from './stops.ts';
import { findTrip, type Trip } from './timetable.ts';
import { getTrack } from './track.ts';
import { getVehiclePosition } from './vehiclePosition.ts';

/** The point after a given part of the path, from 0 to 1. */
function follow(track: readonly Position[], part: number): Position {
  const steps = track.slice(1).map((to, index) => {
    const from = track[index] as Position;
    return { from, to, length: getDistance(from, to) };
  });
  let left = part * steps.reduce((sum, { length }) => sum + length, 0);
  for (const { from, to, length } of steps) {
    if (left <= length && length > 0) {
      const done = left / length;
      return {
        latitude: from.latitude + done * (to.latitude - from.latitude),
        longitude: from.longitude + done * (to.longitude - from.longitude),
      };
    }
    left -= length;
  }
  return track.at(-1) as Position;
}

/** The position of a train. `now` is in minutes since 1970, with fractions. */
function getTrainPosition(trip: Trip, now: number): Position | undefined {
  if (!getVehiclePosition(trip, now)) return undefined;
  const { calls, delay, line } = trip;
  const next = calls.findIndex(({ time }) => time + delay > now);
  const [from, to] = [calls[next - 1], calls[next]];
  if (!from || !to) return (next === 0 ? calls[0] : calls.at(-1))?.stop;
  return follow(getTrack(from.stop, to.stop, line.mode), (now - from.time - delay) / (to.time - from.time));
}

export const trainPositionRoutes: Routes = {
  'POST /itinerary/api/travel-planner/train-positions': ({ body, world }) => {
    const asked: { serviceJourneyId: string; date: string }[] = body.serviceJourneys ?? [];
    const now = world.now();
    const trainLocations = asked.map(({ serviceJourneyId, date }) => {
      const trip = findTrip(serviceJourneyId, date, getMinute(world));
      const position = trip && getTrainPosition(trip, now.getTime() / 60_000);
      if (!position) return null;
      const { latitude, longitude } = position;
      return { timestamp: now.toISOString(), gps: { latitude, longitude, satelliteCount: 9 } };
    });
    return { json: { trainLocations } };
  },
};
