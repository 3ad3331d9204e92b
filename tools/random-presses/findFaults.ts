import { getPayments } from '../../backend/orders/payments.ts';
import type { Backend } from '../../backend/startBackend.ts';
import { expectWhatAlwaysHolds } from '../../e2e/expectWhatAlwaysHolds.ts';
import { getName, type Phone } from '../../e2e/phones/phone.ts';

/** What the app logs of requests that had no network; the last words are those to the identity provider. */
const LOST = /("status":null.*|^\{)"error":"TypeError"|Network request failed|^\{"cause":null\}$/;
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

/** What went wrong so far. */
export function findFaults({ faults, views, app }: Phone, { world }: Backend, agreedTo: number[][]): string[] {
  const isLost = ({ message, data }: (typeof world.logs)[number]) =>
    LOST.test(message) || LOST.test(JSON.stringify(data));
  const hasLost = world.logs.some(isLost);
  const nonsense = views.map(getName).filter((name) => NONSENSE.test(name));
  const errors = world.logs.filter((log) => log.level === 'ERROR' && !isLost(log));
  const surprises = getPayments(world).charges.filter(({ value }, index) => !agreedTo[index]?.includes(value));
  return [
    ...[...faults].filter((fault) => !(hasLost && WORDLESS.test(fault))),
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
