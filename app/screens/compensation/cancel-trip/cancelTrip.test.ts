import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { signIn } from '../../../testing/signIn';
import { cancelTrip } from './cancelTrip';

const explanation = 'Pengene er på vei.';
const success = () => jsonResponse({ explanation });
const refusal = () => jsonResponse({}, 409);
const brokenAnswer = () => jsonResponse({});
const never = () => new Promise<Response>(() => {});

/** Fakes the refund request. The trip is listed as cancelled from request `cancelledFrom` on; 0 means no network. */
function play(orderId: string, refund: () => Response | Promise<Response>, cancelledFrom: number, held: object[] = []) {
  const network = fakeNetwork();
  let looks = 0;
  network.answer = ({ method, url }) => {
    if (method === 'POST') return refund();
    if (!url.endsWith('/cancelled')) return jsonResponse({ tickets: [], trips: held });
    looks += 1;
    if (cancelledFrom === 0) return networkFailure();
    return jsonResponse({ tickets: [], trips: looks >= cancelledFrom ? [boughtTrip({ orderId })] : [] });
  };
  return network;
}

beforeEach(() => {
  jest.useFakeTimers();
  signIn('42');
});
afterEach(() => {
  jest.useRealTimers();
  signIn(null);
});

const NEVER = Number.POSITIVE_INFINITY;

test.each([
  ['a success', success, NEVER, { type: 'done', result: { explanation } }, 0],
  ['a refusal', refusal, NEVER, { type: 'failed' }, 1],
  ['a refusal, since it is cancelled already', refusal, 1, { type: 'done' }, 1],
  ['an answer that got lost', networkFailure, 1, { type: 'done' }, 1],
  ['an answer that got lost before the backend was done', networkFailure, 3, { type: 'done' }, 3],
  ['a request that may have got lost', networkFailure, NEVER, { type: 'unclear' }, 4],
  ['a gateway that has waited in vain', () => jsonResponse({}, 504), NEVER, { type: 'unclear' }, 4],
  ['no network at all', networkFailure, 0, { type: 'unclear' }, 1],
  ['an unreadable answer', brokenAnswer, 1, { type: 'done' }, 1],
  ['no answer', never, 1, { type: 'done' }, 1],
  ['no answer so far', never, NEVER, { type: 'unclear' }, 4],
])('requests the refund once and learns the outcome: %s', async (orderId, refund, cancelledFrom, expected, looks) => {
  const { requests } = play(orderId, refund, cancelledFrom);
  const cancellation = cancelTrip({ orderId, itineraryId: 'i1' });
  const second = cancelTrip({ orderId, itineraryId: 'i1' });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await cancellation).toMatchObject(expected);
  expect(await second).toMatchObject(expected);
  expect(requests.map(({ method }) => method)).toEqual(['POST', ...Array(looks).fill('GET')]);
});

test.each([
  ['all of it', [], { type: 'done' }],
  ['only one of its trips, earlier', [boughtTrip({ orderId: 'only one of its trips, earlier' })], { type: 'unclear' }],
])(
  'after a lost answer, only a whole order counts as cancelled: the backend cancelled %s',
  async (orderId, held, expected) => {
    const { requests } = play(orderId, networkFailure, 1, held);
    const cancellation = cancelTrip({ orderId });
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await cancellation).toMatchObject(expected);
    const refunds = requests.filter(({ method }) => method === 'POST');
    expect(refunds.map(({ url }) => url)).toEqual([expect.stringMatching(/\/refund$/)]);
  },
);
