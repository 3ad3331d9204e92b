import { calculateDistance } from '../../../travel/places/position/calculateDistance';
import { getPositionOfSelectablePlace, type SelectablePlace } from '../../../travel/places/selectablePlace';

const FAR = 100;

/** False also when the position of a place can't be found out. */
export async function isDistanceBetweenSelectablePlacesMoreThan100km(
  from?: SelectablePlace,
  to?: SelectablePlace,
): Promise<boolean> {
  if (!from || !to) return false;
  try {
    const [start, end] = await Promise.all([from, to].map(getPositionOfSelectablePlace));
    return start !== undefined && end !== undefined && calculateDistance(start, end) > FAR;
  } catch {
    return false;
  }
}
