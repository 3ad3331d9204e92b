import { isTavoBus } from '../legs/isTavoBus';
import { LegMode } from '../legs/LegMode';
import { Submode } from '../legs/Submode';
import { JourneyType } from './ticketEnumerations';
import type { ValidationJourney } from './trip';

const OTHER_MODES: string[] = [LegMode.BUS, LegMode.METRO, LegMode.TRAM, LegMode.WATER];

export const isZoneJourney = ({ journeyType }: ValidationJourney) => journeyType === JourneyType.ZONE;

/** Only trains have a number. A bus that replaces a train keeps it. */
export const isTrainJourney = ({ trainNumber, line }: ValidationJourney) =>
  Boolean(trainNumber) || (line !== undefined && !OTHER_MODES.includes(line.modality));

/** The mode for the tag of the journey's line. */
export function getMode(journey: ValidationJourney): string {
  const modality = journey.line?.modality ?? '';
  if (modality === LegMode.BUS) return isTrainJourney(journey) ? Submode.RAIL_REPLACEMENT_BUS : LegMode.BUS;
  return OTHER_MODES.includes(modality) ? modality : LegMode.TRAIN;
}

/** Returns the operator only if it is one of the company's own bus operators, whose lines look different. */
export const mapTavoBusOperator = (operator: { id: string }) => (isTavoBus(operator) ? operator : undefined);

interface Reservation {
  accommodationType?: string | undefined;
}

/** A bed in a compartment that others may share. */
export const isBedReservation = ({ accommodationType = '' }: Reservation) => accommodationType.includes('BED');
/** A whole sleeping compartment. */
export const isSleepReservation = (reservation: Reservation) =>
  !isBedReservation(reservation) && /SLEEP|COMPARTMENT/.test(reservation.accommodationType ?? '');

export const combineZones = (zones: string[] = []) => zones.join(', ');

/** A zone's name in the middle of a sentence: "Sone 1A" becomes "sone 1A", while places keep their capitals. */
export const lowercaseZoneInfo = (text: string) =>
  text.replace(/\b(Soner?|Zon(er|es?)?)\b/g, (word) => word.toLowerCase());
