import { say } from './say.ts';
import { getStop } from './stops.ts';
import type { Trip } from './timetable.ts';

const KNOWN_BEFORE = 30;

/** Where a train is at a minute since 1970, as one line; nothing long before it starts. */
export function getVehiclePosition({ calls, delay, isCancelled, isReplaced, line }: Trip, now: number) {
  const home = calls[0]?.stop;
  const start = (calls[0]?.time ?? 0) + delay;
  const end = (calls.at(-1)?.time ?? 0) + delay;
  if (line.mode !== 'TRAIN' || isCancelled || isReplaced || now < start - KNOWN_BEFORE) return undefined;
  if (now < start) {
    const message = say(home, 'Toget har ikke startet ennå', 'Tåget har inte avgått än');
    return { status: 'NOT_STARTED', indicatorColor: '#888b8e', message };
  }
  if (now >= end) {
    return { status: 'REACHED', indicatorColor: '#888b8e', message: say(home, 'Toget er framme', 'Tåget är framme') };
  }
  const last = calls.findLast(({ time }) => time + delay <= now);
  const place = `${say(home, 'Kjørte fra', 'Avgick från')} ${getStop(last?.stop.key ?? '').name}`;
  return delay > 0
    ? {
        status: 'DELAYED',
        indicatorColor: '#ed0000',
        message: `${place}, ${delay} min ${say(home, 'forsinket', 'sen')}`,
      }
    : { status: 'ON_TIME', indicatorColor: '#00957a', message: `${place}, ${say(home, 'i rute', 'i tid')}` };
}
