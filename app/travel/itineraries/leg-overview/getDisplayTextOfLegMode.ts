import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { LegMode } from '../../legs/LegMode';

const text = createTextWithBundle({
  mode_train: { no: 'Tog', sv: 'Tåg', en: 'Train' },
  mode_bus: { no: 'Buss', sv: 'Buss', en: 'Bus' },
  mode_tram: { no: 'Trikk', sv: 'Spårvagn', en: 'Tram' },
  mode_metro: { no: 'T-bane', sv: 'Tunnelbana', en: 'Metro' },
  mode_water: { no: 'Båt', sv: 'Båt', en: 'Boat' },
  mode_airplane: { no: 'Fly', sv: 'Flyg', en: 'Airplane' },
  mode_walk: { no: 'Gå', sv: 'Gå', en: 'Walk' },
  mode_bike: { no: 'Sykkel', sv: 'Cykel', en: 'Bicycle' },
  mode_transfer: { no: 'Overgang', sv: 'Övergång', en: 'Transfer' },
  mode_unknown: { no: 'Ukjent transportmiddel', sv: 'Okänt transportmedel', en: 'Unknown mode of transport' },
});

const KEYS = {
  [LegMode.TRAIN]: 'mode_train',
  [LegMode.BUS]: 'mode_bus',
  [LegMode.TRAM]: 'mode_tram',
  [LegMode.METRO]: 'mode_metro',
  [LegMode.WATER]: 'mode_water',
  [LegMode.AIRPLANE]: 'mode_airplane',
  [LegMode.WALK]: 'mode_walk',
  [LegMode.BIKE]: 'mode_bike',
  [LegMode.TRANSFER]: 'mode_transfer',
  [LegMode.UNKNOWN]: 'mode_unknown',
} as const;

export const getDisplayTextOfLegMode = (mode: LegMode): string => text(KEYS[mode] ?? 'mode_unknown');
