import type { Leg, TransferLeg, WalkLeg } from '../../../../travel/legs/Leg';
import { isTransferLeg, isWalkLeg } from '../../../../travel/legs/legPredicates';

const WALK_AND_TRANSFER = 'WALK-AND-TRANSFER';

/** A walk and the transfer that follows it, shown to the traveller as one step. */
export interface WalkAndTransferLeg {
  id: string;
  mode: typeof WALK_AND_TRANSFER;
  walk: WalkLeg;
  transfer: TransferLeg;
}

export type LegEntry = Leg | WalkAndTransferLeg;

export const isWalkAndTransferLeg = (entry: LegEntry): entry is WalkAndTransferLeg => entry.mode === WALK_AND_TRANSFER;

/** Reducer over the legs. Merges a transfer into the walk before it. */
export function combineAdjacentWalkAndTransferLegs(entries: LegEntry[], next: Leg): LegEntry[] {
  const last = entries.at(-1);
  if (!last || isWalkAndTransferLeg(last) || !isWalkLeg(last) || !isTransferLeg(next)) return [...entries, next];
  const combined = { id: `${last.id}${next.id}`, mode: WALK_AND_TRANSFER, walk: last, transfer: next } as const;
  return [...entries.slice(0, -1), combined];
}
