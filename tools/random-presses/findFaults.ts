import { getPayments } from '../../backend/orders/payments.ts';
import type { Backend } from '../../backend/startBackend.ts';
import type { World } from '../../backend/world.ts';
import { expectWhatAlwaysHolds } from '../../e2e/expectWhatAlwaysHolds.ts';
import { getName, type Phone } from '../../e2e/phones/phone.ts';
import { LEFT_ALONE, LOGIN_OVER, REFUSED } from './listDeeds.ts';

/** What the app logs of requests that had no network; the last words are those to the identity provider. */
const LOST = /("status":null.*|^\{)"error":"TypeError"|Network request failed|^\{"(cause|message)":null\}$/m;
/** What it logs of requests from somebody whose login is over, and once somebody has signed in. */
const UNKNOWN = /"status(Code)?":401/;
/** What it logs of an order that wasn't paid in time. */
const GONE = /"status":410/;
/** What it logs where a failure is kept for the next drawing, which then tries again. */
const KEPT = 'Failed to draw a part of a screen';
const SIGNED_IN = 'Login succeeded';
/** Milliseconds after a sign-in in which answers to requests from before it are still logged. */
const LATE = 5000;
/** What React Native says of a request that a screen couldn't be drawn without. */
const WORDLESS = /^Unspecified error/;
/** What no traveller should ever read. */
const NONSENSE = /\b(undefined|NaN|null|Infinity|Invalid date)\b|\[object/;

/** All sums that can be read, in øre. */
export const readSums = ({ views }: Phone): number[] =>
  views.flatMap((view) =>
    [...getName(view).matchAll(/(\d[\d ]*(?:,\d\d)?) kr/g)].map(([, sum = '']) =>
      Math.round(100 * Number(sum.replaceAll(' ', '').replace(',', '.'))),
    ),
  );

/** Of the app's records those of failures that the walk has ordered. */
function listOrdered(logs: World['logs']): Set<unknown> {
  let isLeftAlone = false;
  /** From when until when nobody could renew the login, by the phone's clock. Records may arrive late. */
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

/** What went wrong so far. */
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

/** What can be told only in the end. */
export function findLastFaults(backend: Backend): string[] {
  try {
    expectWhatAlwaysHolds(backend);
    return [];
  } catch (error) {
    return [String(error)];
  }
}
