import { act, renderHook, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { baseFetch } from '../../../core/http/baseFetch';
import { followServerClock } from '../../../core/http/serverClock';
import { wait } from '../../../core/lifecycle/wait';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { NativeDatabase } from '../../../testing/nativeDatabase';
import { settle } from '../../../testing/settle';
import { emptyTripsDatabase } from '../on-this-phone/localTicketsAndTrips';
import { readTripsFromDatabase } from '../on-this-phone/tripsTable';
import {
  emptyTicketValidationDataDatabase,
  readAllValidationDataFromDatabase,
} from '../on-this-phone/validationDataTable';
import {
  followActiveTrips,
  forceReloadActiveTrips,
  removeActiveTrip,
  useActiveTrips,
  useActiveTripsRemoteState,
  useForceReloadActiveTripsRemotely,
  useReloadActiveTripsRemotely,
} from './activeTrips';
import { useReloadActiveTripsSuccess } from './useReloadedTrips';

/** The trips on screen, with what a screen can do about them. */
const show = () =>
  renderHook(
    ({ isWaiting }: { isWaiting: boolean }) => {
      const trips = useActiveTrips();
      return {
        state: trips.state,
        shown: trips.state === 'hasValue' ? trips.contents.trips.map(({ orderId }) => orderId) : undefined,
        remote: useActiveTripsRemoteState(),
        reload: useReloadActiveTripsRemotely(),
        forceReload: useForceReloadActiveTripsRemotely(),
        hasReloaded: useReloadActiveTripsSuccess(isWaiting),
      };
    },
    { initialProps: { isWaiting: false } },
  );

const signIn = (userId: string | null) => act(async () => appStore.set(userIdAtom, userId));

/** Lets the test answer the requests for trips in any order. */
function answerLater() {
  const network = fakeNetwork();
  const pending: ((response: Response) => void)[] = [];
  network.answer = ({ url }) =>
    url.endsWith('/trips') ? new Promise((resolve) => pending.push(resolve)) : jsonResponse([]);
  const answer = (index: number, ...orderIds: string[]) =>
    act(async () => {
      const trips = orderIds.map((orderId) => boughtTrip({ orderId }));
      pending[index]?.(jsonResponse({ tickets: [], trips }));
      await settle();
    });
  const fail = (index: number) =>
    act(async () => {
      pending[index]?.(new Response('<html>', { headers: { 'content-type': 'text/html' } }));
      await settle();
    });
  return { network, pending, answer, fail };
}

let stop = () => {};
beforeEach(async () => {
  await emptyTripsDatabase();
  await emptyTicketValidationDataDatabase();
  stop = followActiveTrips();
});
afterEach(async () => {
  await signIn(null);
  stop();
});

test('shows the stored trips until an answer comes, and keeps them if the load fails', async () => {
  const { answer, fail } = answerLater();
  const { result } = await show();
  await signIn('42');
  await answer(0, 'A');
  await signIn(null);
  expect(result.current.shown).toEqual([]);

  await signIn('42');
  await waitFor(() => expect(result.current).toMatchObject({ shown: ['A'], remote: 'loading' }));
  await fail(1);
  expect(result.current).toMatchObject({ shown: ['A'], remote: 'hasError' });
  expect((await readTripsFromDatabase('42')).trips).toHaveLength(1);
});

test('reports an error, not an empty list, if the first load fails without stored trips', async () => {
  const { fail } = answerLater();
  const { result } = await show();
  await signIn('42');
  expect(result.current.state).toBe('loading');
  await fail(0);
  expect(result.current.state).toBe('hasError');
});

test('reports an error after 10 seconds without an answer, but still shows a late one', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const { pending } = answerLater();
  const { result } = await show();
  await signIn('42');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current).toMatchObject({ state: 'hasError', remote: 'hasError' });
  pending[0]?.(jsonResponse({ tickets: [], trips: [boughtTrip({ orderId: 'late' })] }));
  await act(() => jest.advanceTimersByTimeAsync(20));
  expect(result.current).toMatchObject({ shown: ['late'], remote: 'hasValue' });
  jest.useRealTimers();
});

test('an older answer doesn’t replace a newer one, neither on screen nor in storage', async () => {
  const { answer, pending } = answerLater();
  const { result } = await show();
  await signIn('42');
  await act(async () => result.current.reload());
  expect(pending).toHaveLength(1);
  await act(async () => result.current.forceReload());
  await answer(1, 'A', 'new');
  await answer(0, 'A');
  expect(result.current.shown).toEqual(['A', 'new']);
  expect((await readTripsFromDatabase('42')).trips).toHaveLength(2);
});

test('removes a cancelled trip from screen and storage, even if an older answer has it', async () => {
  const { answer } = answerLater();
  const { result } = await show();
  await signIn('42');
  await answer(0, 'A', 'B');
  await act(async () => result.current.reload());
  await act(async () => removeActiveTrip('A', 'i1'));
  await answer(1, 'A', 'B');
  expect(result.current).toMatchObject({ shown: ['B'], remote: 'hasValue' });
  expect((await readTripsFromDatabase('42')).trips).toHaveLength(1);
});

test.each([
  ['just before the sign-out', ['42'], null],
  ['after the sign-out', [null], null],
  ['when somebody else has signed in', [null, '43'], null],
  ['while the phone still reads its copy', [null], '42'],
])('removes only the cancelled ticket if the cancellation ends %s', async (_when, before, after) => {
  const { network, answer } = answerLater();
  const { result } = await show();
  await signIn('42');
  await answer(0, 'A', 'B');
  network.answer = networkFailure;
  for (const userId of before) await signIn(userId);
  await act(async () => {
    if (after) appStore.set(userIdAtom, after);
    removeActiveTrip('A', 'i1');
    appStore.set(userIdAtom, after);
    await settle();
  });
  await signIn('42');
  await act(settle);
  expect(result.current.shown).toEqual(['B']);
});

test('shows stored trips later if a locked phone can’t read them at first', async () => {
  const { network, answer } = answerLater();
  const { result } = await show();
  await signIn('42');
  await answer(0, 'A');
  await signIn(null);
  network.answer = networkFailure;
  const read = jest.spyOn(NativeDatabase.prototype, 'prepareAsync').mockRejectedValue(new Error('locked'));
  await signIn('42');
  await act(settle);
  expect(result.current.state).toBe('hasError');
  read.mockRestore();
  await act(async () => result.current.reload());
  await act(settle);
  expect(result.current).toMatchObject({ shown: ['A'], remote: 'hasError' });
});

test('adds a valid ticket missing from an answer once a slow phone has read its storage', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const trip = boughtTrip({ orderId: 'A', latestValidTo: moment().add(1, 'hour').format() });
  const answers = [[trip], []];
  fakeNetwork(({ url }) => {
    if (!url.endsWith('/trips')) return jsonResponse([]);
    const trips = answers.shift();
    return trips ? jsonResponse({ tickets: [], trips }) : networkFailure();
  });
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const { result } = await show();
  await signIn('42');
  await pass(20);
  await signIn(null);
  const { prepareAsync } = NativeDatabase.prototype;
  const read = jest.spyOn(NativeDatabase.prototype, 'prepareAsync').mockImplementation(async function (
    this: NativeDatabase,
    ...query
  ) {
    await wait(2500);
    return prepareAsync.apply(this, query);
  });
  await signIn('42');
  await pass(2100);
  const first = result.current.shown;
  await pass(10_000);
  read.mockRestore();
  await pass(10_000); // a slow read would otherwise outlast the test
  jest.useRealTimers();
  expect([first, result.current.shown]).toEqual([[], ['A']]);
  expect((await readTripsFromDatabase('42')).trips).toHaveLength(1);
});

test('shows an older answer while a newer load is still running or has failed', async () => {
  const { answer, fail } = answerLater();
  const { result } = await show();
  await signIn('42');
  await act(async () => result.current.forceReload());
  await answer(0, 'A');
  expect(result.current).toMatchObject({ shown: ['A'], remote: 'loading' });
  await fail(1);
  expect(result.current).toMatchObject({ shown: ['A'], remote: 'hasError' });
});

test('never shows or stores one traveller’s trips for another', async () => {
  const { answer } = answerLater();
  const { result } = await show();
  await signIn('42');
  await signIn('43');
  await answer(0, 'A');
  expect(result.current.state).toBe('loading');
  await answer(1);
  expect(result.current.shown).toEqual([]);
  expect((await readTripsFromDatabase('43')).trips).toEqual([]);
});

test('useReloadActiveTripsSuccess notices only loads that began after it started waiting', async () => {
  const { answer, fail } = answerLater();
  const { result, rerender } = await show();
  await signIn('42');
  await rerender({ isWaiting: true });
  await answer(0, 'old');
  expect(result.current.hasReloaded).toBe(false);
  await fail(1);
  await act(async () => result.current.reload());
  await answer(2, 'new');
  expect(result.current).toMatchObject({ hasReloaded: true, shown: ['new'] });
});

test('fetches missing codes only for today’s tickets on this phone', async () => {
  const inHours = (hours: number) => moment().add(hours, 'hours').format();
  const info = (token: string, fetchFrom = inHours(-1)) => ({
    ticketId: token,
    validationFetchInfo: { token, fetchFrom, fetchTo: inHours(1), operatingTimeOffsetInMinutes: 0 },
  });
  const validations = [
    validation(info('1')),
    validation(info('2', inHours(0.5))),
    validation({ ...info('3'), belongsTo: { belongsOn: 'OTHER' } }),
    validation(info('4')),
  ];
  const network = fakeNetwork();
  network.answer = ({ url, body }) => {
    if (url.endsWith('/trips')) return jsonResponse({ tickets: [], trips: [boughtTrip({ validations })] });
    const { tokens } = body as { tokens: string[] };
    if (tokens.length > 1) return jsonResponse({}, 500);
    const record = { ticketId: tokens[0], validationDataValidDate: moment().format('YYYY-MM-DD'), qrCode: 'code' };
    return jsonResponse([record]);
  };
  await signIn('42');
  await waitFor(async () => expect(await readAllValidationDataFromDatabase()).toHaveLength(2));
  const asked = network.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);
  const fetchReason = 'henting av aktive reiser';
  expect(asked).toEqual([['1', '4'], ['1'], ['4']].map((tokens) => ({ tokens, fetchReason })));
});

test('fetches today’s codes even if the phone’s clock is a day behind', async () => {
  const inHours = (hours: number) => moment().add(hours, 'hours');
  const info = { token: 't1', fetchFrom: inHours(12).format(), fetchTo: inHours(36).format() };
  const validations = [validation({ validationFetchInfo: { ...info, operatingTimeOffsetInMinutes: 0 } })];
  const network = fakeNetwork();
  network.answer = ({ url, method }) => {
    if (url.endsWith('/trips')) return jsonResponse({ tickets: [], trips: [boughtTrip({ validations })] });
    if (method === 'GET') return jsonResponse([]);
    const day = inHours(24);
    const record = { ticketId: '900123', validationDataValidDate: day.format('YYYY-MM-DD'), qrCode: 'code' };
    return jsonResponse([record], 200, { date: day.toDate().toUTCString() });
  };
  await baseFetch('https://tavo.example/any', { method: 'POST' });
  await signIn('42');
  await waitFor(async () => expect(await readAllValidationDataFromDatabase()).toHaveLength(1));
  followServerClock(new Response(null, { headers: { date: new Date().toUTCString() } }));
});

test.each([
  ['the backend fails to give', undefined],
  ['comes empty', ''],
])('asks again for a code that %s', async (_what, qrCode) => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const inHours = (hours: number) => moment().add(hours, 'hours').format();
  const info = { token: 't1', fetchFrom: inHours(-1), fetchTo: inHours(1), operatingTimeOffsetInMinutes: 0 };
  const trip = boughtTrip({ validations: [validation({ validationFetchInfo: info })] });
  const network = fakeNetwork();
  const record = { ticketId: '900123', validationDataValidDate: moment().format('YYYY-MM-DD'), qrCode: 'code' };
  const first = qrCode === undefined ? jsonResponse({}, 500) : jsonResponse([{ ...record, qrCode }]);
  const answers = [first, jsonResponse([record])];
  network.answer = ({ url, method }) => {
    if (url.endsWith('/active-trips')) return jsonResponse({ trips: [] });
    if (url.endsWith('/trips')) return jsonResponse({ tickets: [], trips: [trip] });
    return (method === 'POST' ? answers.shift() : undefined) ?? jsonResponse([]);
  };
  await signIn('42');
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(answers).toHaveLength(1);
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(await readAllValidationDataFromDatabase()).toHaveLength(1);
  jest.useRealTimers();
});

test('loads tickets and taxis independently of each other', async () => {
  const taxi = { tripId: 't1', from: 'A', to: 'B', status: 'ASSIGNED', requestedPickupTime: moment().format() };
  const { network, answer, fail } = answerLater();
  const answerTrips = network.answer;
  const taxis: ((response: Response) => void)[] = [];
  network.answer = (request) =>
    request.url.endsWith('/active-trips') ? new Promise((resolve) => taxis.push(resolve)) : answerTrips(request);
  const { result } = await renderHook(useActiveTrips);
  const getTaxis = () => (result.current.state === 'hasValue' ? result.current.contents.taxiTrips : undefined);
  await signIn('43');
  await answer(0);
  expect(getTaxis()).toEqual([]);
  await signIn('44');
  await fail(1);
  await act(async () => {
    taxis[1]?.(jsonResponse({ trips: [taxi] }));
    taxis[0]?.(jsonResponse({ trips: [{ ...taxi, tripId: 'another traveller’s' }] }));
    await settle();
  });
  expect(getTaxis()).toEqual([taxi]);
});

test('shows tickets before their discount mark, and keeps the mark at the next load', async () => {
  const { network, answer } = answerLater();
  const answerTrips = network.answer;
  const marks: ((response: Response) => void)[] = [];
  network.answer = (request) =>
    request.url.includes('/stepfare/trips') ? new Promise((resolve) => marks.push(resolve)) : answerTrips(request);
  const { result } = await renderHook(useActiveTrips);
  const getMarks = () =>
    result.current.state === 'hasValue' ? result.current.contents.trips.map(({ isStepfare }) => isStepfare) : undefined;
  await signIn('42');
  await answer(0, 'A', 'B');
  expect(getMarks()).toEqual([undefined, undefined]);
  await act(async () => {
    marks[0]?.(jsonResponse([{ orderId: 'B', price: 100, departureTime: '', arrivalTime: '' }]));
    await settle();
  });
  expect(getMarks()).toEqual([undefined, true]);
  await waitFor(async () =>
    expect((await readTripsFromDatabase('42')).trips.map(({ isStepfare }) => isStepfare)).toEqual([undefined, true]),
  );
  await act(async () => forceReloadActiveTrips());
  await answer(1, 'A', 'B');
  expect(getMarks()).toEqual([undefined, true]);
});

test('keeps a valid ticket as it was if an answer holds only a part of it', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const latestValidTo = moment().add(1, 'hour').format();
  const [whole, other] = ['A', 'B'].map((orderId) => boughtTrip({ orderId, latestValidTo }));
  let trips: object[] = [whole, other] as object[];
  const { requests } = fakeNetwork(({ url }) => jsonResponse(url.endsWith('/trips') ? { tickets: [], trips } : []));
  const { result } = await show();
  const load = async () => {
    await act(async () => forceReloadActiveTrips());
    await act(() => jest.advanceTimersByTimeAsync(10_000));
  };
  await signIn('42');
  await load();
  trips = [{ ...whole, itinerary: null }]; // no journeys any more, and one was cancelled elsewhere
  await load();
  await load();
  expect(result.current.shown).toEqual(['A']);
  expect((await readTripsFromDatabase('42')).trips).toMatchObject([{ orderId: 'A', itinerary: {} }]);
  expect(requests.filter(({ url }) => url.endsWith('/trips'))).toHaveLength(5);
  jest.useRealTimers();
});

test.each([
  ['while it is shown', 60, async () => {}],
  ['on a late train', -5, async () => {}],
  ['at the start of the app', 60, () => signIn(null)],
])('removes a valid ticket only if two answers in a row lack it: %s', async (_when, end, begin) => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const at = (minutes: number) => moment().add(minutes, 'minutes').format();
  const legs = [{ mode: 'TAXI', departureScheduled: at(end - 90), arrivalScheduled: at(end) }];
  const itinerary = { ...boughtTrip().itinerary, arrivalTime: at(end + 10), legs };
  const trip = boughtTrip({ orderId: 'A', latestValidTo: at(end), itinerary });
  const answers = [[trip], [], [trip], [], []];
  const { requests } = fakeNetwork(({ url }) =>
    jsonResponse(url.endsWith('/trips') ? { tickets: [], trips: answers.shift() } : []),
  );
  const { result } = await show();
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const expectHeld = async (...orderIds: string[]) => {
    await pass(20);
    expect(result.current.shown).toEqual(orderIds);
    expect((await readTripsFromDatabase('42')).trips).toHaveLength(orderIds.length);
  };
  await signIn('42');
  await expectHeld('A');
  await begin();
  await signIn('42');
  if (answers.length === 4) await act(async () => forceReloadActiveTrips());
  await expectHeld('A');
  await pass(3000);
  await expectHeld('A');
  await act(async () => forceReloadActiveTrips());
  await expectHeld('A');
  await pass(3000);
  await expectHeld();
  expect(requests.filter(({ url }) => url.endsWith('/trips'))).toHaveLength(5);
  jest.useRealTimers();
});
