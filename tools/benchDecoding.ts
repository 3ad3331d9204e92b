// Measures the decoding of a page of search results against reading the same text as JSON, and against a schema library
// that generates no code, as phones allow none: npx node tools/benchDecoding.ts
import * as v from 'valibot';
import { makeItineraries } from './itineraries.ts';
import './resolveAppFiles.ts';

const { JsonDecoder } = await import('../app/core/decoding/JsonDecoder.ts');
const { DurationDecoder } = await import('../app/core/formatting/Duration.ts');
const { LegDecoder } = await import('../app/travel/legs/LegDecoder.ts');
const { ItineraryV2PlaceDecoder } = await import('../app/travel/legs/StopPlace.ts');

const ROUNDS = 1000;
const itineraries = makeItineraries(50);
const text = JSON.stringify(itineraries);

const ItineraryDecoder = JsonDecoder.object(
  {
    id: JsonDecoder.string,
    departure: JsonDecoder.string,
    arrival: JsonDecoder.string,
    totalDuration: DurationDecoder,
    legs: JsonDecoder.array(LegDecoder, 'LegsDecoder'),
    from: ItineraryV2PlaceDecoder,
    to: ItineraryV2PlaceDecoder,
  },
  'ItineraryDecoder',
);
const ItinerariesDecoder = JsonDecoder.array(ItineraryDecoder, 'ItinerariesDecoder');

/** A schema that requires all members of the sample, and none that may be missing, so the library has less to check. */
function schemaOf(sample: unknown): v.GenericSchema {
  if (Array.isArray(sample)) {
    const schemas = new Map(sample.map((element) => [element.mode, schemaOf(element)]));
    return v.array(schemas.size > 1 ? v.variant('mode', [...schemas.values()] as never) : schemaOf(sample[0]));
  }
  if (typeof sample === 'string') return v.string();
  if (typeof sample !== 'object') return typeof sample === 'number' ? v.number() : v.boolean();
  const members = Object.entries(sample as object).map(([name, value]) => [
    name,
    name === 'mode' ? v.literal(value) : schemaOf(value),
  ]);
  return v.object(Object.fromEntries(members));
}
const schema = v.array(schemaOf(itineraries[0]));

const contestants: [name: string, isAccepted: (json: unknown) => boolean, times: number[]][] = [
  ['with the app’s decoders', (json) => ItinerariesDecoder.decode(json).isOk, []],
  ['with a schema library', (json) => v.safeParse(schema, json).success, []],
];
const parsing: number[] = [];
const time = (run: () => void) => {
  const start = performance.now();
  run();
  return performance.now() - start;
};
const median = (numbers: number[]) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? Number.NaN;

for (let round = 0; round < ROUNDS; round += 1) {
  for (const [name, isAccepted, times] of contestants) {
    let json: unknown;
    parsing.push(time(() => (json = JSON.parse(text))));
    times.push(
      time(() => {
        if (!isAccepted(json)) throw new Error(`Rejected ${name}`);
      }),
    );
  }
}
for (const [name, , times] of contestants) {
  console.log(`Decoding 50 itineraries ${name}: ${(median(times) / median(parsing)).toFixed(2)} times JSON.parse`);
}
