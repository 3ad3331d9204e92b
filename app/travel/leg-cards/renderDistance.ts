import { legCardTexts } from './legCardTexts';
import { renderDecimalNumber } from './renderDecimalNumber';

/** Appended directly to another text; empty when the distance isn't known. */
export function renderDistance(metres: number | null): string {
  if (!metres) return '';
  return metres < 1000
    ? legCardTexts('distance_metres')(renderDecimalNumber(metres, 0))
    : legCardTexts('distance_km')(renderDecimalNumber(metres / 1000, 1));
}
