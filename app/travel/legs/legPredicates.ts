import { CancellationStatus } from './CancellationStatus';
import { isPublicTransportLegMode, LegMode, type PublicTransportLegMode } from './LegMode';

interface AnyLeg {
  mode: string;
  cancellationStatus?: CancellationStatus;
}

/** Only these legs have a line, an operator, stops, live times and messages. */
export const isPublicTransportLeg = <Leg extends AnyLeg>(leg: Leg): leg is Leg & { mode: PublicTransportLegMode } =>
  isPublicTransportLegMode(leg.mode);

const isOfMode =
  <Mode extends LegMode>(mode: Mode) =>
  <Leg extends AnyLeg>(leg: Leg): leg is Leg & { mode: Mode } =>
    leg.mode === mode;

export const isWalkLeg = isOfMode(LegMode.WALK);
export const isTrainLeg = isOfMode(LegMode.TRAIN);
export const isBusLeg = isOfMode(LegMode.BUS);
export const isTransferLeg = isOfMode(LegMode.TRANSFER);

export const getCancellationStatus = (leg: AnyLeg) => leg.cancellationStatus ?? CancellationStatus.NOT_CANCELLED;
export const isFullyCancelledLeg = (leg: AnyLeg) => getCancellationStatus(leg) === CancellationStatus.FULLY_CANCELLED;

interface LegWithPlaces extends AnyLeg {
  departureScheduled: string;
  arrivalScheduled: string;
  line?: { name: string };
  from?: { displayName: string };
  to?: { displayName: string };
}

/** A key that is equal for legs that look alike to a traveller, whatever their ids. */
export const uniqueIdentifier = ({ mode, line, from, to, departureScheduled, arrivalScheduled }: LegWithPlaces) =>
  JSON.stringify([mode, line?.name, from?.displayName, to?.displayName, departureScheduled, arrivalScheduled]);

interface LegBookability {
  type: string;
  summary?: string;
  description?: string;
}

/**
 * Whether a leg can't be bought because it is cancelled. The backend gives no reason then, and the app's default one, a
 * technical fault, would be wrong.
 */
export const isPlannedCancelled = ({ type, summary, description }: LegBookability, leg?: AnyLeg) =>
  type === 'NOT_BOOKABLE' && !summary && !description && leg !== undefined && isFullyCancelledLeg(leg);
