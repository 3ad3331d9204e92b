import { isPublicTransportLegMode, LegMode } from './LegMode';
import type { OriginalLeg, OriginalLegMode, PublicTransportOriginalLeg } from './OriginalItinerary';

export const isPublicTransportOriginalLeg = (leg: OriginalLeg): leg is PublicTransportOriginalLeg =>
  isPublicTransportLegMode(leg.mode);

/** Only vehicles keep their mode. */
export const mapOriginalLegModeToLegMode = (mode: OriginalLegMode): LegMode =>
  isPublicTransportLegMode(mode) ? mode : LegMode.UNKNOWN;

/** With one leg both are that leg. */
export function getFirstAndLastLeg<Leg>(legs: readonly [Leg, ...Leg[]]): { first: Leg; last: Leg };
export function getFirstAndLastLeg<Leg>(legs: readonly Leg[]): { first: Leg | undefined; last: Leg | undefined };
export function getFirstAndLastLeg<Leg>(legs: readonly Leg[]) {
  return { first: legs[0], last: legs.at(-1) };
}
