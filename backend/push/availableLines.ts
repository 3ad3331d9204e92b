import { HttpError, type Routes, requireUserId } from '../router.ts';
import { type Line, lines } from '../travel/lines.ts';
import { type Stop, stops } from '../travel/stops.ts';

const DAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];
const WORKING_DAYS = DAYS.slice(0, 5);

/** Runs on working days only. */
const ON_WORKING_DAYS = 'R14';
/** Sent without an id. */
const WITHOUT_ID = 'F6';
/** Its colour is sent without "#". */
const WITH_BARE_COLOUR = 'RE10';

const findStop = (station: { code?: string } | undefined): Stop => {
  const stop = stops.find(({ reference }) => reference.origin === 'NSR' && reference.code === station?.code);
  if (!stop) throw new HttpError(400, 'Both stations are needed');
  return stop;
};

/** "0830" as minutes after midnight. */
function readTime(time: unknown): number {
  const [, hour, minute] = /^([01]\d|2[0-3])([0-5]\d)$/.exec(String(time)) ?? [];
  if (!hour) throw new HttpError(400, 'A time has four digits');
  return Number(hour) * 60 + Number(minute);
}

/** The line's departures from `from` towards `to`, in minutes after midnight, and its last stop in that direction. */
function getDepartures(line: Line, from: Stop, to: Stop): { times: number[]; end: Stop | undefined } {
  const [start, end] = [from, to].map((stop) => line.stops.find((call) => call.stop === stop)?.minute);
  if (start === undefined || end === undefined) return { times: [], end: undefined };
  const length = line.stops.at(-1)?.minute ?? 0;
  const isBack = end < start;
  const times = (isBack ? line.back : line.out).map((time) => time + (isBack ? length - start : start));
  return { times: times.map((time) => time % (24 * 60)), end: line.stops.at(isBack ? 0 : -1)?.stop };
}

export const availableLineRoutes: Routes = {
  'POST /push/available-lines-for-subscription': (call) => {
    requireUserId(call);
    const { body } = call;
    const [from, to] = [findStop(body.from), findStop(body.to)];
    const [start, end] = [readTime(body.startTime), readTime(body.endTime)];
    const days = DAYS.filter((day) => body.weekdays?.[day] === true);
    const isRunning = ({ name }: Line) => days.some((day) => name !== ON_WORKING_DAYS || WORKING_DAYS.includes(day));
    const json = lines
      .filter((line) => line.mode === 'TRAIN' && isRunning(line))
      .flatMap((line) => {
        const { times, end: destination } = getDepartures(line, from, to);
        if (!times.some((time) => time >= start && time <= end)) return [];
        return {
          ...(line.name !== WITHOUT_ID && { id: line.id }),
          name: line.name,
          finalDestination: destination?.name ?? '',
          colors: { background: line.name === WITH_BARE_COLOUR ? line.colour.slice(1) : line.colour },
        };
      });
    // Day and night trains of a line are the same to travellers.
    const isFirst = (line: (typeof json)[number], index: number) =>
      json.findIndex((one) => one.name === line.name && one.finalDestination === line.finalDestination) === index;
    return { json: json.filter(isFirst) };
  },
};
