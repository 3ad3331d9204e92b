import type { Trip } from './timetable.ts';

const KNOWN_BEFORE = 180;
const LONG_DISTANCE = 300;

const WAGONS = [1, 2, 3, 4, 5, 6, 7];

const platformDetails = { length: 240, sectors: ['A', 'B', 'C', 'D'].map((name) => ({ name, length: 60 })) };

const trainFormation = {
  direction: 'TO',
  stopPoint: 20,
  wagons: WAGONS.map((number) => ({
    length: 26,
    state: 'OPEN',
    commercialNumber: String(number),
    isFront: number === WAGONS.length,
  })),
};

/** How a long-distance train will stand at the platform. This is known from three hours before departure. */
export function getTrainAtPlatform({ line, calls, isReplaced }: Trip, departure: number, now: number) {
  const duration = (calls.at(-1)?.time ?? 0) - (calls[0]?.time ?? 0);
  const isKnown = line.mode === 'TRAIN' && !isReplaced && duration >= LONG_DISTANCE && now >= departure - KNOWN_BEFORE;
  return isKnown ? { platformDetails, trainFormation } : undefined;
}
