import { inTime } from '../lifecycle/inTime';
import { type ChangeOutcome, carryOut, isNo, look, type OwnChange, untilOver } from './carryOut';
import { rememberTraveller } from './rememberTraveller';
import { getUserId } from './userId';

/** Changes what is the traveller's own, and tells what became of it. What is added is there once, however often it is sent. */
export function changeOwnData<Result, Data>(change: OwnChange<Result, Data>): Promise<ChangeOutcome<Result, Data>> {
  if (!change.addition) return carryOut(change, rememberTraveller());
  const name = `${getUserId()} ${change.addition}`;
  const pressed = presses.get(name) as Promise<ChangeOutcome<Result, Data>> | undefined;
  const adding = pressed ?? addOnce(name, change).finally(() => presses.delete(name));
  presses.set(name, adding);
  return adding;
}

/** By traveller and name: those whose outcome isn't known yet. A press that comes meanwhile shares it. */
const presses = new Map<string, Promise<unknown>>();

/** Milliseconds for which the backend may be at an addition that it hasn't answered. */
const LONGEST_WORK = 120_000;

/** By traveller and name: what the backend may still be at. */
const underWay = new Map<string, Promise<unknown>>();
/** Those that may have arrived without their traveller's knowing. */
const firstTries = new Map<string, { error: unknown; isDone: (now: never) => boolean }>();

/** Looks first whether an earlier try has arrived, and joins what is under way. */
async function addOnce<Result, Data>(
  name: string,
  change: OwnChange<Result, Data>,
): Promise<ChangeOutcome<Result, Data>> {
  const isSameTraveller = rememberTraveller();
  // Now, since it may be answered during the look: then it has arrived, whatever the look has seen.
  const joined = underWay.get(name) as Promise<Result> | undefined;
  const first = firstTries.get(name);
  // The traveller may have seen a newer list since: what counts is what was there before the first try.
  const isDone = (first?.isDone as typeof change.isDone | undefined) ?? change.isDone;
  const addition = { ...change, isDone, send: () => joined ?? send(name, change.send) };

  const found = first && (await look(addition, first.error, isSameTraveller));
  const outcome = found && found.type !== 'failed' ? found : await carryOut(addition, isSameTraveller);
  const error = 'error' in outcome ? outcome.error : undefined;
  if (outcome.type === 'done' || isNo(error)) firstTries.delete(name);
  else firstTries.set(name, { error, isDone });
  return outcome;
}

function send<Result>(name: string, request: () => Promise<Result>): Promise<Result> {
  const answer = request();
  underWay.set(name, answer);
  inTime(untilOver(answer), LONGEST_WORK).then(() => underWay.delete(name));
  return answer;
}
