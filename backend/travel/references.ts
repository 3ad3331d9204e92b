import { lines } from './lines.ts';
import { type Stop, stops } from './stops.ts';

interface Reference {
  origin: string;
  code: string;
}

const isOfOwnBus = (stop: Stop) =>
  lines.some(({ mode, operator, stops }) => mode === 'BUS' && operator.name === 'Tavo Buss' && serves(stops, stop));
const isOfSwedishTrain = (stop: Stop) =>
  lines.some(
    ({ mode, stops }) =>
      mode === 'TRAIN' && serves(stops, stop) && stops.some((call) => call.stop.timezone === 'Europe/Stockholm'),
  );
const serves = (calls: readonly { stop: Stop }[], stop: Stop) => calls.some((call) => call.stop === stop);

const known = new Map<Stop, Reference[]>();

/** The stop's ids in the national register and in the sales systems. */
export function getReferences(stop: Stop): Reference[] {
  const number = /\d+$/.exec(stop.reference.code)?.[0];
  const references = known.get(stop) ?? [
    stop.reference,
    ...(isOfSwedishTrain(stop) ? [{ origin: 'SILVER_RAIL', code: `74${stop.key}` }] : []),
    ...(isOfOwnBus(stop) ? [{ origin: 'TURNIT', code: `turnit:BusStop:${number}` }] : []),
  ];
  known.set(stop, references);
  return references;
}

/** The stop with one of these references. */
export const findStop = (references: readonly { id: string }[] = []): Stop | undefined =>
  stops.find((stop) => getReferences(stop).some(({ code }) => references.some(({ id }) => id === code)));
