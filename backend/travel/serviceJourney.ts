/*
 * Looks up one trip and lists its calls with scheduled and expected times, along with a message on
 * the vehicle's position.
 */
import { HttpError, type Routes } from '../router.ts';
import { formatMinute } from './buildItinerary.ts';
import { getMinute } from './foundItineraries.ts';
import { findTrip } from './timetable.ts';
import { getVehiclePosition } from './vehiclePosition.ts';

export const serviceJourneyRoutes: Routes = {
  'POST /itinerary/api/travel-planner/service-journey': ({ body, world }) => {
    const now = getMinute(world);
    // The date must be the day the trip starts, as only that day's trips are searched for the id.
    const trip = findTrip(String(body.serviceJourneyId), String(body.date), now);
    if (!trip) throw new HttpError(404, 'There is no such journey');
    const stops = trip.calls.map(({ stop, time }) => {
      // Calls hold scheduled times: 10:00 with a delay of 4 is expected at 10:04. Each call has
      // one time, used for both arrival and departure.
      const [scheduled, expected] = [formatMinute(time), formatMinute(time + trip.delay)];
      return {
        id: stop.reference.code,
        displayName: stop.name,
        departureScheduled: scheduled,
        departureExpected: expected,
        arrivalScheduled: scheduled,
        arrivalExpected: expected,
        cancellation: trip.isCancelled,
      };
    });
    return { json: { id: trip.id, stops, vehiclePositionStatusMessage: getVehiclePosition(trip, now) } };
  },
};
