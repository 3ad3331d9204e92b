import type { BoughtSeat } from '../../../travel/trips/boughtLeg';
import { SeatType } from '../../../travel/trips/ticketEnumerations';
import { ticketTexts as text } from '../../../travel/trips/ticketTexts';
import { isBedReservation, isSleepReservation } from '../../../travel/trips/validationJourney';
import { tripScreenTexts } from '../tripScreenTexts';

/** For example "Vogn 5" or, on a bus, "2. etasje". */
export function getCarOrFloorNumberDisplayText({ carNumber, floorNumber }: BoughtSeat): string {
  if (carNumber) return `${text('car')} ${carNumber}`;
  return floorNumber ? tripScreenTexts('floor')(floorNumber) : '';
}

export function getSeatTextForLanguage(reservation: BoughtSeat): string {
  if (isSleepReservation(reservation)) return tripScreenTexts('sleep_compartment');
  return text(isBedReservation(reservation) ? 'bed' : 'seat');
}

const NAMED_TYPES: unknown[] = [SeatType.FAMILY, SeatType.PET_FREE];

/** For example "Vogn 5 – Familie, sete 23, 24". */
export function getSeatReservationText(reservation: BoughtSeat): string {
  const { seats, accommodationType, accommodationDisplayName } = reservation;
  const place = getCarOrFloorNumberDisplayText(reservation);
  const label = getSeatTextForLanguage(reservation);
  const seatText =
    accommodationType === SeatType.FREE_SEATING
      ? seats[0]
      : [place ? label.toLowerCase() : label, seats.join(', ')].join(' ').trim();
  if (!place) return seatText ?? '';
  const kind = NAMED_TYPES.includes(accommodationType) && accommodationDisplayName;
  const whole = kind ? `${place} – ${kind}` : place;
  return seats.length > 0 ? `${whole}, ${seatText}` : whole;
}
