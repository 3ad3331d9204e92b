import { getPayments } from '../../backend/orders/payments.ts';
import type { Backend } from '../../backend/startBackend.ts';
import type { World } from '../../backend/world.ts';
import { expectAnswered, expectWhatAlwaysHolds } from '../../e2e/expectWhatAlwaysHolds.ts';
import { getName, type Phone } from '../../e2e/phones/phone.ts';
import { LEFT_ALONE, LOGIN_OVER, REFUSED } from './listActions.ts';

/** Log entries of requests without a network; the last alternative is for requests to the identity provider. */
const LOST = /("status":null.*|^\{)"error":"TypeError"|Network request failed|^\{"(cause|message)":null\}$/m;
/** Log entries of requests after a login has ended, until somebody has signed in again. */
const UNKNOWN = /"status(Code)?":401/;
/** Log entries of orders that weren't paid in time. */
const GONE = /"status":410/;
/** Log entry of a failure that is thrown again at the next render, which then retries. */
const KEPT = 'Failed to draw a part of a screen';
const SIGNED_IN = 'Login succeeded';
/** Milliseconds after a sign-in in which answers to earlier requests may still be logged. */
const LATE = 5000;
/** React Native's message for a request that a screen needs to render. */
const WORDLESS = /^Unspecified error/;
/** Texts that must never be shown. */
const NONSENSE = /\b(undefined|NaN|null|Infinity|Invalid date)\b|\[object/;

/** All visible amounts, in øre. */
export const readSums = ({ views }: Phone): number[] =>
  views.flatMap((view) =>
    [...getName(view).matchAll(/(\d[\d ]*(?:,\d\d)?) (?:kr|SEK)/g)].map(([, sum = '']) =>
      Math.round(100 * Number(sum.replaceAll(' ', '').replace(',', '.'))),
    ),
  );

/** Log entries of failures that the walk itself has caused. */
function listOrdered(logs: World['logs']): Set<unknown> {
  let isLeftAlone = false;
  /**
   * When the login could no longer be renewed, and when somebody signed in again, by the phone's clock. Entries may
   * arrive late.
   */
  let [over, renewed] = [Infinity, Infinity];
  const isOrdered = ({ message, data, timestamp }: World['logs'][number]) => {
    const time = Date.parse(timestamp);
    if (message === LEFT_ALONE) isLeftAlone = true;
    if (message === LOGIN_OVER) [over, renewed] = [time, Infinity];
    if (message === SIGNED_IN && time > over) renewed = Math.min(renewed, time);
    const isUnknown = over < Infinity && (time <= renewed + LATE || message === KEPT);
    const text = `${message}\n${JSON.stringify(data)}`;
    const hasRunOut = (isUnknown && UNKNOWN.test(text)) || (isLeftAlone && GONE.test(text));
    return LOST.test(text) || text.includes(REFUSED) || hasRunOut;
  };
  return new Set(logs.filter(isOrdered));
}

/** All faults so far. */
export function findFaults({ faults, views, app }: Phone, { world }: Backend, agreedTo: number[][]): string[] {
  const ordered = listOrdered(world.logs);
  const nonsense = views.map(getName).filter((name) => NONSENSE.test(name));
  const errors = world.logs.filter((log) => log.level === 'ERROR' && !ordered.has(log));
  const surprises = getPayments(world).charges.filter(({ value }, index) => !agreedTo[index]?.includes(value));
  return [
    ...[...faults].filter((fault) => !(ordered.size && WORDLESS.test(fault))),
    ...(app.sounds.size > 1 ? ['Two sounds play at once'] : []),
    ...nonsense.map((name) => `It says "${name}"`),
    ...errors.map(({ source, message, data }) => `${source}: ${message} ${JSON.stringify(data)}`),
    ...surprises.map(({ value }) => `${value} øre were taken, which nobody was shown`),
  ];
}

/** Faults that can only be found at the end. */
export function findLastFaults(backend: Backend): string[] {
  try {
    expectWhatAlwaysHolds(backend);
    expectAnswered(backend);
    return [];
  } catch (error) {
    return [String(error)];
  }
}
