import type { LineTagVariant } from '../../design-system/variantStyling';
import { isTavoBus } from './isTavoBus';

const VARIANTS: Record<string, LineTagVariant> = {
  TRAIN: 'local-train',
  RAIL_REPLACEMENT_BUS: 'alt-transport',
  BUS: 'local-bus',
  TRAM: 'tram',
  METRO: 'subway',
  WATER: 'ferry',
  WALK: 'walk',
};

/**
 * The look of a leg's line tag, which depends on the mode or submode. The operator's own buses have a look of their
 * own.
 */
export const getVariant = (mode?: string, operator?: { id?: string }): LineTagVariant =>
  isTavoBus(operator) ? 'tavo-bus' : (VARIANTS[mode ?? ''] ?? 'local-train');
