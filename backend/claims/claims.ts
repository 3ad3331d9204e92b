import type { World } from '../world.ts';

export interface Upload {
  name: string;
  type: string;
  bytes: Buffer;
}

interface Claims {
  /** The files by their reference. */
  uploads: Map<string, Upload>;
  /** The accepted claims, in the order of their case numbers. */
  cases: { kind: string; caseNumber: string; request: Record<string, unknown> }[];
  /** How many of the next claims are accepted without an answer. Browsers repeat such requests. */
  lostAnswers: number;
}

const claimsOfWorlds = new WeakMap<World, Claims>();

export function getClaims(world: World): Claims {
  const known = claimsOfWorlds.get(world) ?? { uploads: new Map(), cases: [], lostAnswers: 0 };
  claimsOfWorlds.set(world, known);
  return known;
}
