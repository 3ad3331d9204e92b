import type { TextBundle } from '../../core/texts/createTextWithBundle';
import type { LegMode } from './LegMode';

/** The words for means of transport, used by the whole app. */
export const modeWords = {
  TRAIN: { no: 'Tog', sv: 'Tåg', en: 'Train' },
  BUS: { no: 'Buss', sv: 'Buss', en: 'Bus' },
  TRAM: { no: 'Trikk', sv: 'Spårvagn', en: 'Tram' },
  METRO: { no: 'T-bane', sv: 'Tunnelbana', en: 'Metro' },
  WATER: { no: 'Båt', sv: 'Båt', en: 'Boat' },
  AIRPLANE: { no: 'Fly', sv: 'Flyg', en: 'Airplane' },
  WALK: { no: 'Gå', sv: 'Gå', en: 'Walk' },
  BIKE: { no: 'Sykkel', sv: 'Cykel', en: 'Bicycle' },
  CAR: { no: 'Bil', sv: 'Bil', en: 'Car' },
  TAXI: { no: 'Taxi', sv: 'Taxi', en: 'Taxi' },
  TRANSFER: { no: 'Overgang', sv: 'Övergång', en: 'Transfer' },
  RAIL_REPLACEMENT_BUS: { no: 'Buss for tog', sv: 'Buss för tåg', en: 'Replacement bus' },
  UNKNOWN: { no: 'Ukjent transportmiddel', sv: 'Okänt transportmedel', en: 'Unknown mode of transport' },
} satisfies TextBundle & Record<LegMode, unknown>;
