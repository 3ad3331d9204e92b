export interface Random {
  /** From 0 to 1. */
  number(): number;
  isWithin(chance: number): boolean;
  pick<One>(all: readonly One[]): One | undefined;
}

/** Creates a random generator that repeats its choices for the same seed. */
export function createRandom(seed: number): Random {
  let state = seed;
  const number = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  return {
    number,
    isWithin: (chance) => number() < chance,
    pick: (all) => all[Math.floor(number() * all.length)],
  };
}
