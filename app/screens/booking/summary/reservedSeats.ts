import { groupBy } from '../../../core/decoding/groupBy';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { isLegBergensbanen } from '../../../travel/legs/isLegBergensbanen';
import { type BookedSeat, isBusSeat, isTrainSeat } from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { getLegsOnOptionalOrder } from '../../../travel/orders/segments';
import { isLegTrain } from './bookedLegs';
import { reservedSeatTexts } from './reservedSeatTexts';

const isForBicycle = ({ accommodationType }: BookedSeat): boolean => accommodationType === 'BIKE';

export const isSeatBicycleSpace = (seats: BookedSeat[]): boolean =>
  seats.every(isTrainSeat) && seats.every(isForBicycle);

const getSeatNumbers = (seats: BookedSeat[]): string => seats.map(({ seatNumber }) => seatNumber ?? '').join(', ');

interface LegOfGroup {
  legMetadata: { mode: string; line?: { serviceLineId?: string | null | undefined } | null | undefined };
}

/** For example "Vogn 3, sete 21, 22". One line for each car or floor, bicycle spaces first. */
export function getReservedSeats(seats: BookedSeat[], { legMetadata }: LegOfGroup): string[] {
  const isTrain = isLegTrain(legMetadata);
  const getPlace = ({ carNumber, seatFloorNumber }: (typeof seats)[number]) =>
    `${(isTrain ? carNumber : seatFloorNumber) ?? ''}`;
  // A bicycle can be in the same car as its owner's seat.
  const parts = isTrain ? [seats.filter(isForBicycle), seats.filter((seat) => !isForBicycle(seat))] : [seats];
  const sorted = parts.flatMap((part) => [...groupBy(part, getPlace)]);
  const text = reservedSeatTexts;
  return sorted.map(([key, group]) => {
    if (!isSeatBicycleSpace(group)) {
      const seat = `${text('seat')} ${getSeatNumbers(group)}`;
      // Many buses have one floor only, which needs no number.
      return key ? `${text(isTrain ? 'car' : 'floor')} ${key}, ${seat}` : capitalizeFirstLetter(seat);
    }
    // Only trains on this line have numbered bicycle spaces.
    const hasNumbers = isLegBergensbanen(legMetadata.line?.serviceLineId);
    return `${text('car')} ${key}, ${text('bicycle_space')}${hasNumbers ? ` ${getSeatNumbers(group)}` : ''}`;
  });
}

export const getReservedSeatsTextFromList = (seats: BookedSeat[], leg: LegOfGroup): string =>
  getReservedSeats(seats, leg).join(', ');

export function getSeatsFromOrder(legId: string, order?: Pick<BookingDetails, 'journeys'>): BookedSeat[] {
  const leg = getLegsOnOptionalOrder(order)?.find(({ originalLeg }) => originalLeg.id === legId);
  return leg ? leg.seats.filter(isLegTrain(leg.originalLeg) ? isTrainSeat : isBusSeat) : [];
}
