import { expect } from '@playwright/test';
import type { Backend } from '../backend/startBackend.ts';
import { getScreenSnapshots } from './screenSnapshots.ts';

/** Milliseconds within which the app must report a refusal, even if the traveller has moved on. */
const PATIENCE = 2000;

/** Milliseconds after which the app checks the outcome by itself. Travellers who have left by then aren't told. */
const LONGEST_WAIT = 15_000;

/** After a refusal, new text must appear within seconds. A screen that just closes doesn't count. */
export function expectRefusalTold({ world }: Backend): void {
  const found = world.requests.flatMap(({ receivedAt, refusedAt, method, path, headers, userId }) => {
    if (refusedAt === undefined || method === 'GET') return [];
    if (refusedAt - receivedAt > LONGEST_WAIT) return [];
    const snapshots = getScreenSnapshots(world).filter(({ phone }) => phone === headers.terminalinstallationid);
    const first = snapshots.findIndex(({ time }) => time >= refusedAt);
    const before = snapshots[first - 1];
    if (!before) return [];
    const late = snapshots.findIndex(({ time }) => time > refusedAt + PATIENCE);
    const after = snapshots.slice(first, late < 0 ? undefined : late + 1);
    if (after.some((look) => look.userId !== (userId ?? null))) return []; // another traveller must not be told
    const known = new Set(before.text.split('\n'));
    if (after.some(({ text }) => text.split('\n').some((line) => !known.has(line)))) return [];
    return `After “${before.press}”, ${method} ${path} was refused, which isn’t said in: ${after.at(-1)?.text}`;
  });
  expect(found).toEqual([]);
}
