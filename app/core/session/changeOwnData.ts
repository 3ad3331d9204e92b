import { waitAtMost } from '../lifecycle/waitAtMost';
import { createSameTravellerCheck } from './createSameTravellerCheck';
import { askForNewLogin } from './loginState';
import {
  type ChangeOutcome,
  checkOutcome,
  hasBackendRefused,
  type OwnChange,
  sendAndVerifyChange,
  whenBackendIsDone,
} from './sendAndVerifyChange';
import { getUserId } from './userId';

/** Changes the traveller's data and returns the outcome. Additions are made once, however often they are sent. */
export async function changeOwnData<Result, Data>(
  change: OwnChange<Result, Data>,
): Promise<ChangeOutcome<Result, Data>> {
  const outcome = await (change.addition
    ? joinOrAdd(change, change.addition)
    : sendAndVerifyChange(change, createSameTravellerCheck()));
  return outcome.type === 'failed' && askForNewLogin(outcome.error) ? { type: 'left' } : outcome;
}

function joinOrAdd<Result, Data>(
  change: OwnChange<Result, Data>,
  addition: string,
): Promise<ChangeOutcome<Result, Data>> {
  const name = `${getUserId()} ${addition}`;
  const pressed = presses.get(name) as Promise<ChangeOutcome<Result, Data>> | undefined;
  const adding = pressed ?? addOnce(name, change).finally(() => presses.delete(name));
  presses.set(name, adding);
  return adding;
}

/** Additions in progress, by traveller and name. Pressing again meanwhile shares the outcome. */
const presses = new Map<string, Promise<unknown>>();

/** Milliseconds that the backend may keep working on an unanswered addition. */
const LONGEST_WORK = 120_000;

/** Requests that the backend may still be working on, by traveller and name. */
const underWay = new Map<string, Promise<unknown>>();
/** Earlier tries that may have succeeded without the traveller knowing. */
const firstTries = new Map<string, { error: unknown; isDone: (now: never) => boolean }>();

/** Checks whether an earlier try succeeded, and joins a running request instead of sending another. */
async function addOnce<Result, Data>(
  name: string,
  change: OwnChange<Result, Data>,
): Promise<ChangeOutcome<Result, Data>> {
  const isSameTraveller = createSameTravellerCheck();
  // Read before the check below: if the request is answered during the check, it has arrived, whatever the check found.
  const joined = underWay.get(name) as Promise<Result> | undefined;
  const first = firstTries.get(name);
  // Compare with the list from before the first try; the traveller may have loaded a newer one since.
  const isDone = (first?.isDone as typeof change.isDone | undefined) ?? change.isDone;
  const addition = { ...change, isDone, send: () => joined ?? send(name, change.send) };

  const found = first && (await checkOutcome(addition, first.error, isSameTraveller));
  const outcome = found && found.type !== 'failed' ? found : await sendAndVerifyChange(addition, isSameTraveller);
  const error = 'error' in outcome ? outcome.error : undefined;
  if (outcome.type === 'done' || hasBackendRefused(error)) firstTries.delete(name);
  else firstTries.set(name, { error, isDone });
  return outcome;
}

function send<Result>(name: string, request: () => Promise<Result>): Promise<Result> {
  const answer = request();
  underWay.set(name, answer);
  waitAtMost(whenBackendIsDone(answer), LONGEST_WORK).then(() => underWay.delete(name));
  return answer;
}
