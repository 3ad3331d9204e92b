import type { World } from '../world.ts';

/** A file as it arrived. */
export interface Upload {
  name: string;
  type: string;
  bytes: Buffer;
}

interface Claims {
  /** From a reference to the file. */
  uploads: Map<string, Upload>;
  /** What was accepted, in the order of its case numbers. */
  cases: { kind: string; caseNumber: string; request: Record<string, unknown> }[];
  /** So many claims are dealt with and then lose the answer. Browsers ask again by themselves. */
  lostAnswers: number;
}

const claimsOfWorlds = new WeakMap<World, Claims>();

export function getClaims(world: World): Claims {
  const known = claimsOfWorlds.get(world) ?? { uploads: new Map(), cases: [], lostAnswers: 0 };
  claimsOfWorlds.set(world, known);
  return known;
}
