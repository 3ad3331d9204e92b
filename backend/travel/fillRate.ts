import { HttpError, type Routes } from '../router.ts';
import { getPseudoRandom } from './timetable.ts';

interface FillrateQuery {
  localDate?: string;
  nsrStopPlaceId?: string;
  trainNumbers?: string[];
}

const getGrade = (text: string) => 1 + Math.floor(getPseudoRandom(text) * 3);

/** Always the same for a train at a stop. */
function getFillRate(date: string, nsrStopPlaceId: string, trainNumber: string) {
  const train = `${trainNumber} ${nsrStopPlaceId}`;
  const vehicleSets = [1, 2].map((position) => {
    const fillrate = getGrade(`${train} ${position}`);
    return { fillrate, position, carriages: [1, 2, 3, 4].map((carriage) => ({ fillrate, position: carriage })) };
  });
  const sum = vehicleSets.reduce((total, { fillrate }) => total + fillrate, 0);
  return { date, fillrate: Math.round(sum / vehicleSets.length), nsrStopPlaceId, trainNumber, vehicleSets };
}

export const fillRateRoutes: Routes = {
  'POST /itinerary/api/fillrate/batch': ({ body }) => {
    const { localDate, nsrStopPlaceId, trainNumbers }: FillrateQuery = body.query ?? {};
    if (!localDate || !nsrStopPlaceId || !trainNumbers)
      throw new HttpError(400, 'A train, a stop and a date are needed');
    return { json: { results: trainNumbers.map((number) => getFillRate(localDate, nsrStopPlaceId, number)) } };
  },
};
