import { getStop } from './stops.ts';
import type { Trip } from './timetable.ts';

const KNOWN_BEFORE = 30;

/** The train's current position as one line of text; undefined long before it starts. */
export function getVehiclePosition({ calls, delay, isCancelled, isReplaced, line }: Trip, now: number) {
  const start = (calls[0]?.time ?? 0) + delay;
  const end = (calls.at(-1)?.time ?? 0) + delay;
  if (line.mode !== 'TRAIN' || isCancelled || isReplaced || now < start - KNOWN_BEFORE) return undefined;
  if (now < start) {
    const message = 'Toget har ikke startet ennå';
    return { status: 'NOT_STARTED', indicatorColor: '#888b8e', message };
  }
  if (now >= end) {
    return { status: 'REACHED', indicatorColor: '#888b8e', message: 'Toget er framme' };
  }
  const last = calls.findLast(({ time }) => time + delay <= now);
  const place = `Kjørte fra ${getStop(last?.stop.key ?? '').name}`;
  return delay > 0
    ? {
        status: 'DELAYED',
        indicatorColor: '#ed0000',
        message: `${place}, ${delay} min forsinket`,
      }
    : { status: 'ON_TIME', indicatorColor: '#00957a', message: `${place}, i rute` };
}
