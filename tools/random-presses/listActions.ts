import type { World } from '../../backend/world.ts';
import type { Network } from '../../e2e/phones/network.ts';
import type { Phone } from '../../e2e/phones/phone.ts';
import type { Random } from './createRandom.ts';

/** Actions by their description in a report. */
export type PossibleActions = Record<string, () => unknown>;

const MINUTE = 60_000;
/** Milliseconds after which a login needs to be renewed. */
const LONG = 120 * MINUTE;
/** Milliseconds by which the phone's clock is ahead. */
export const WRONG_CLOCKS: Record<string, number> = {
  'three hours ahead': 180 * MINUTE,
  'half an hour behind': -30 * MINUTE,
};

/** Marks refusals caused by a walk, so that they are recognised in the app's log. */
export const REFUSED = 'REFUSED_AT_RANDOM';
const refusal = { message: REFUSED, code: REFUSED };

const FAILURES: Record<string, NonNullable<Network['nextFailure']>> = {
  'refused with 400': { status: 400, json: refusal },
  'refused with 409': { status: 409, json: refusal },
  'refused with 500': { status: 500, json: refusal },
  'made and answered after 20 seconds': { delay: 20_000 },
};

/** Log entries added by a walk when its orders expire, and when its login can't be renewed any more. */
export const LEFT_ALONE = 'The phone is left alone';
export const LOGIN_OVER = 'The login is over';

function leaveAlone(phone: Phone, world: World, ...messages: string[]): Promise<void> {
  const timestamp = new Date(world.now().getTime() + phone.clockLead).toISOString();
  for (const message of [LEFT_ALONE, ...messages]) world.logs.push({ level: 'INFO', message, timestamp });
  return phone.comeBack(LONG);
}

function endLogin(phone: Phone, world: World): Promise<void> {
  world.refreshTokens.clear();
  return leaveAlone(phone, world, LOGIN_OVER);
}

/** Things that may happen to a phone or its owner at any step, even while something covers the app. */
export function listActions(phone: Phone, world: World, { isWithin, pick }: Random): PossibleActions {
  const failure = pick(Object.keys(FAILURES)) ?? '';
  const clock = phone.clockLead ? 'right' : (pick(Object.keys(WRONG_CLOCKS)) ?? '');
  const next = getNextOwner(phone);
  return {
    'go to another app and come back': () => phone.comeBack(),
    'lose the next answer': () => {
      phone.network.losesNextAnswer = true;
    },
    [`have the next change ${failure}`]: () => {
      phone.network.nextFailure = FAILURES[failure];
    },
    'turn the phone and change its letters': () => phone.reshape(isWithin(0.5), isWithin(0.5) ? 2 : 1),
    'end the app and start it again': () => phone.restart(),
    [`set the clock ${clock}`]: () => {
      phone.setClock(WRONG_CLOCKS[clock]);
      return phone.comeBack();
    },
    'leave the phone for two hours': () => leaveAlone(phone, world),
    'leave the phone until the login has run out': () => endLogin(phone, world),
    [`leave the phone until the login has run out and hand it to ${next}`]: () => {
      phone.owner = next;
      return endLogin(phone, world);
    },
  };
}

export const getNextOwner = ({ owner }: Phone): string => (owner === 'kari' ? 'sven' : 'kari');
