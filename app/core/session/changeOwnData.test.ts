import { networkFailure } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { appStore } from '../state/appStore';
import { changeOwnData } from './changeOwnData';
import { hasNewEntry } from './hasNewEntry';
import { clearUserId, setUserId } from './userId';
import { userIdAtom } from './userIdAtom';

const lost = { json: {}, response: null, error: new TypeError('Network request failed') };
const refused = (status: number) => ({ json: {}, response: { status }, error: null });

const signIn = (id: string) => appStore.set(userIdAtom, setUserId(id));

/** A list on the backend. `isDown` ends the answers of its loads. */
function createList(...names: string[]) {
  const list = { entries: names.map((name, id) => ({ id, name })), isDown: false, sent: 0, loads: 0 };
  const load = async () => {
    list.loads += 1;
    if (list.isDown) return networkFailure();
    return [...list.entries];
  };
  const add = (name: string) => {
    list.entries.push({ id: list.entries.length, name });
  };
  /** As a form does at each press. */
  const press = (name: string, answer: () => Promise<unknown>, before = [...list.entries]) =>
    changeOwnData({
      send: () => {
        list.sent += 1;
        return answer();
      },
      load,
      isDone: (now) => hasNewEntry(now, before, (entry) => entry.name === name),
      addition: name,
      done: () => 'done',
      failed: () => 'failed',
      left: () => 'left',
    });
  return { list, add, press };
}

beforeEach(() => void signIn('1'));
afterEach(() => {
  clearUserId();
  appStore.set(userIdAtom, null);
  jest.useRealTimers();
});

test.each([
  ['arrived though its answer was lost', lost, true, 'done'],
  ['didn’t arrive', lost, false, 'failed'],
  ['broke down on the way', refused(500), true, 'done'],
  ['was refused', refused(409), false, 'failed'],
  ['was refused, for it is there already', refused(409), true, 'done'],
])('an addition that %s', async (_name, error, arrives, expected) => {
  const { add, press } = createList('Ola');
  const end = await press('Ola', async () => {
    if (arrives) add('Ola');
    throw error;
  });
  expect(end).toBe(expected);
});

test('when nobody can be asked, the next press looks first: one entry, whatever the list shows by then', async () => {
  const { list, add, press } = createList();
  const loseAnswer = async () => {
    add('Kari');
    throw lost;
  };
  list.isDown = true;
  expect([await press('Kari', loseAnswer), await press('Kari', loseAnswer)]).toEqual(['failed', 'failed']);
  list.isDown = false;
  expect([await press('Kari', loseAnswer), list.sent, list.entries.length]).toEqual(['done', 1, 1]);
  // The same again, on purpose
  expect([await press('Kari', async () => add('Kari')), list.sent]).toEqual(['done', 2]);
});

test('a request that is still under way isn’t sent a second time', async () => {
  jest.useFakeTimers();
  const { list, press } = createList();
  let answer = (_: string) => {};
  const slow = () => new Promise<string>((resolve) => (answer = resolve));
  const first = press('Per', slow);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await first).toBe('failed');
  const second = press('Per', slow);
  await jest.advanceTimersByTimeAsync(0);
  answer('added');
  expect([await second, list.sent]).toEqual(['done', 1]);
});

test('what arrived late and was deleted since can be added again', async () => {
  jest.useFakeTimers();
  const { list, add, press } = createList();
  let arrive = () => {};
  const slow = new Promise<void>((resolve) => (arrive = resolve));
  const first = press('Per', () => slow);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await first).toBe('failed');
  arrive();
  await jest.advanceTimersByTimeAsync(0);
  expect([await press('Per', async () => add('Per')), list.entries.length]).toEqual(['done', 1]);
});

test.each([
  ['is gone already', false, 'done'],
  ['is still there', true, 'failed'],
])('what can’t be found to be deleted and %s', async (_name, isThere, expected) => {
  const end = await changeOwnData({
    send: () => Promise.reject(refused(404)),
    load: async () => isThere,
    isDone: (isThereNow) => !isThereNow,
    done: () => 'done',
    failed: (_error, now) => (now ? 'failed' : 'without the list'),
    left: () => 'left',
  });
  expect(end).toBe(expected);
});

test.each([
  ['answer', true],
  ['failure', false],
])('whoever has signed in since hears nothing of an %s', async (_name, succeeds) => {
  const { list, press } = createList();
  let end = () => {};
  const answer = new Promise((resolve, reject) => {
    end = () => (succeeds ? resolve({}) : reject(lost));
  });
  const pressed = press('Liv', () => answer);
  await settle();
  signIn('2');
  end();
  expect([await pressed, list.loads]).toEqual(['left', 0]);
  // Nor is it taken for the next one's.
  expect([await press('Liv', async () => {}), list.sent]).toEqual(['done', 2]);
});

test('a gateway that has waited in vain says nothing of a backend that is still at it', async () => {
  jest.useFakeTimers();
  const change = (error: unknown) =>
    changeOwnData<void, boolean, unknown>({
      send: () => Promise.reject(error),
      load: async () => false,
      isDone: (isDone) => isDone,
      done: () => 'done',
      failed: () => 'failed',
      unclear: (answered) => ({ answered }),
      left: () => 'left',
    });
  expect(await change(refused(500))).toBe('failed');
  const { answered } = (await change(refused(504))) as { answered: Promise<void> };
  const look = jest.fn();
  answered.then(look);
  await jest.advanceTimersByTimeAsync(5000);
  expect(look).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(look).toHaveBeenCalled();
});

test('what may still happen isn’t told as failed, and its end is known however late', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  const ended = changeOwnData<void, string[], unknown>({
    send: () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
    load: async () => [],
    isDone: ({ length }) => length > 0,
    done: () => 'done',
    failed: () => 'failed',
    unclear: (answered) => ({ answered }),
    left: () => 'left',
  });
  await jest.advanceTimersByTimeAsync(20_000);
  const { answered } = (await ended) as { answered: Promise<void> };
  const hear = jest.fn();
  answered.then(hear);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(hear).not.toHaveBeenCalled();
  answer();
  await jest.advanceTimersByTimeAsync(0);
  expect(hear).toHaveBeenCalled();
});
