import type { CancellationStatus } from './CancellationStatus';
import { isFullyCancelledLeg, isPublicTransportLeg } from './legPredicates';
import { Submode } from './Submode';

interface AnyItinerary {
  legs: { mode: string; cancellationStatus?: CancellationStatus; submode?: Submode }[];
}

/** Whether any leg is cancelled: the journey then can't be made as planned. */
export const isCancelled = ({ legs }: AnyItinerary) => legs.some(isFullyCancelledLeg);

/** Whether every ride of the journey is cancelled. */
export function isFullyCancelled({ legs }: AnyItinerary): boolean {
  const rides = legs.filter(isPublicTransportLeg);
  return rides.length > 0 && rides.every(isFullyCancelledLeg);
}

export const hasRailReplacementBus = ({ legs }: AnyItinerary) =>
  legs.some(({ submode }) => submode === Submode.RAIL_REPLACEMENT_BUS);
