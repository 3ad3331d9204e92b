import { setTimeout as wait } from 'node:timers/promises';
import type { Answer } from './router.ts';
import type { World } from './world.ts';

/** A fault that tests and developers set for all paths that start with `path`. */
export interface Failure {
  path: string;
  method?: string;
  /** The status of the answer, with `json` as its body. */
  status?: number;
  json?: unknown;
  /** Milliseconds before the answer. */
  delay?: number;
  /** Answers with invalid JSON. */
  broken?: boolean;
  /** Closes the connection without an answer. */
  cut?: boolean;
  /** How many requests fail; without it, all do. */
  times?: number;
}

/** Waits for the configured delay and returns the faulty answer. Undefined if there is no fault or only a delay. */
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
