/*
 * Narrows and maps the modes of original legs, and picks the ends of a list of legs.
 */
import { isPublicTransportLegMode, LegMode } from './LegMode';
import type { OriginalLeg, OriginalLegMode, PublicTransportOriginalLeg } from './OriginalItinerary';

export const isPublicTransportOriginalLeg = (leg: OriginalLeg): leg is PublicTransportOriginalLeg =>
  isPublicTransportLegMode(leg.mode);

/** Walks and transfers become UNKNOWN. */
export const mapOriginalLegModeToLegMode = (mode: OriginalLegMode): LegMode =>
  isPublicTransportLegMode(mode) ? mode : LegMode.UNKNOWN;

/** With a single leg both are the same. */
export function getFirstAndLastLeg<Leg>(legs: readonly [Leg, ...Leg[]]): { first: Leg; last: Leg };
/**
 * Chosen when the list isn't known to have a leg; the overload above promises both ends for a
 * non-empty tuple.
 */
export function getFirstAndLastLeg<Leg>(legs: readonly Leg[]): { first: Leg | undefined; last: Leg | undefined };
export function getFirstAndLastLeg<Leg>(legs: readonly Leg[]) {
  // An empty list gives undefined for both.
  return { first: legs[0], last: legs.at(-1) };
}
