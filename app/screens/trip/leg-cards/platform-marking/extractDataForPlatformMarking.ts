import { isTrainLeg } from '../../../../travel/legs/legPredicates';
import type { StopPlace } from '../../../../travel/legs/StopPlace';
import type { TrainFormation } from '../../../../travel/legs/TrainFormation';
import type { BoughtLeg } from '../../../../travel/trips/boughtLeg';

/** The data needed to show where on the platform to stand. */
export interface PlatformMarkingData {
  trainFormation: TrainFormation;
  platformDetails: NonNullable<StopPlace['platformDetails']>;
  ticketSeats: string[];
  ticketWagonNr: string;
  track: string;
}

export function extractDataForPlatformMarking(leg: BoughtLeg): PlatformMarkingData | null {
  if (!isTrainLeg(leg) || !leg.seats) return null;
  const { trainFormation, seats, from } = leg;
  const { platformDetails, platform: track } = from;
  const [{ seats: ticketSeats = [], carNumber: ticketWagonNr = '' } = {}] = seats;
  const hasSeat = seats.length === 1 && ticketSeats.length > 0 && Number(ticketWagonNr) !== 0;
  if (!hasSeat || !trainFormation || !platformDetails || !track) return null;
  const isInFormation = trainFormation.wagons.some(({ commercialNumber }) => commercialNumber === ticketWagonNr);
  return isInFormation ? { trainFormation, platformDetails, ticketSeats, ticketWagonNr, track } : null;
}
