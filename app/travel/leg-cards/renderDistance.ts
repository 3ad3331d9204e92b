import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { renderDecimalNumber } from './renderDecimalNumber';

const inMetres = (metres: string) => ` (${metres} m)`;
const inKilometres = (kilometres: string) => ` (${kilometres} km)`;

const text = createTextWithBundle({
  distance_metres: { no: inMetres, sv: inMetres, en: inMetres },
  distance_km: { no: inKilometres, sv: inKilometres, en: inKilometres },
});

/** Follows a text directly; empty when the distance isn't known. */
export function renderDistance(metres: number | null): string {
  if (!metres) return '';
  return metres < 1000
    ? text('distance_metres')(renderDecimalNumber(metres, 0))
    : text('distance_km')(renderDecimalNumber(metres / 1000, 1));
}
