import { LegMode } from '../../legs/LegMode';
import { Submode } from '../../legs/Submode';
import { travelPlannerTexts } from '../travelPlannerTexts';

const keys: Record<string, Parameters<typeof travelPlannerTexts>[0]> = {
  [Submode.RAIL_REPLACEMENT_BUS]: 'replacement_bus',
  [LegMode.BUS]: 'bus',
  [LegMode.TRAIN]: 'train',
  [LegMode.TRAM]: 'tram',
  [LegMode.METRO]: 'metro',
  [LegMode.WATER]: 'water',
  [LegMode.WALK]: 'walk',
  [LegMode.BIKE]: 'bike',
  [LegMode.AIRPLANE]: 'airplane',
  CAR: 'car',
  TAXI: 'taxi',
  [LegMode.TRANSFER]: 'transfer_wait',
  [LegMode.UNKNOWN]: 'unknown',
};

/** The name of a leg's mode, or of its submode when it has one. */
export function getModalityText(mode: string): string | undefined {
  const key = keys[mode];
  return key && (travelPlannerTexts(key) as string);
}
