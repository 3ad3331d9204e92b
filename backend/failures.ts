import { setTimeout as wait } from 'node:timers/promises';
import type { Answer } from './router.ts';
import type { World } from './world.ts';

/** A disturbance that tests and developers order for the paths that begin so. */
export interface Failure {
  path: string;
  method?: string;
  /** An error status, with `json` as its body. */
  status?: number;
  json?: unknown;
  /** Milliseconds before the answer. */
  delay?: number;
  /** An answer that isn't JSON though it says so. */
  broken?: boolean;
  /** No answer: the connection ends. */
  cut?: boolean;
  /** How often; for ever when left out. */
  times?: number;
}

/** What to answer instead, after the ordered delay. One that only delays leaves the usual answer. */
export async function takeFailure(world: World, method: string, path: string): Promise<Answer | 'cut' | undefined> {
  const failure = world.failures.find(
    (one) => path.startsWith(one.path) && (one.method ?? method) === method && one.times !== 0,
  );
  if (!failure) return undefined;
  if (failure.times !== undefined) failure.times -= 1;
  if (failure.delay) await wait(failure.delay);
  if (failure.cut) return 'cut';
  if (failure.broken) return { html: '{', headers: { 'Content-Type': 'application/json' } };
  return failure.status ? { status: failure.status, json: failure.json ?? {} } : undefined;
}
