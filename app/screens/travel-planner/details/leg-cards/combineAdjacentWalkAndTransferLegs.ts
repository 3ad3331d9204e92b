import type { Leg, TransferLeg, WalkLeg } from '../../../../travel/legs/Leg';
import { isTransferLeg, isWalkLeg } from '../../../../travel/legs/legPredicates';

const WALK_AND_TRANSFER = 'WALK-AND-TRANSFER';

/** A change of vehicles that is a walk: to the traveller it is one thing. */
export interface WalkAndTransferLeg {
  id: string;
  mode: typeof WALK_AND_TRANSFER;
  walk: WalkLeg;
  transfer: TransferLeg;
}

export type LegEntry = Leg | WalkAndTransferLeg;

export const isWalkAndTransferLeg = (entry: LegEntry): entry is WalkAndTransferLeg => entry.mode === WALK_AND_TRANSFER;

/** One step over the legs in their order. */
export function combineAdjacentWalkAndTransferLegs(entries: LegEntry[], next: Leg): LegEntry[] {
  const last = entries.at(-1);
  if (!last || isWalkAndTransferLeg(last) || !isWalkLeg(last) || !isTransferLeg(next)) return [...entries, next];
  const combined = { id: `${last.id}${next.id}`, mode: WALK_AND_TRANSFER, walk: last, transfer: next } as const;
  return [...entries.slice(0, -1), combined];
}
