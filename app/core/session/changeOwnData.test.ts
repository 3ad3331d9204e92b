import { act, renderHook } from '@testing-library/react-native';
import { networkFailure } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { hasUserInternetAtom } from '../lifecycle/networkState';
import { appStore } from '../state/appStore';
import { changeOwnData } from './changeOwnData';
import { hasNewEntry } from './hasNewEntry';
import { clearLoginState, markLoginOutdated, setUserProfileState, useLoginState } from './loginState';
import { whenBackendIsDone } from './sendAndVerifyChange';
import type { UserProfile } from './UserProfile';
import { clearUserId, setUserId } from './userId';
import { userIdAtom } from './userIdAtom';

const lost = { json: {}, response: null, error: new TypeError('Network request failed') };
const refused = (status: number) => ({ json: {}, response: { status }, error: null });

const signIn = (id: string) => appStore.set(userIdAtom, setUserId(id));

/** A list on the backend. While `isDown` is true it can't be loaded. */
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
  /** Saves an entry, like a form at each press. */
  const press = async (name: string, answer: () => Promise<unknown>, before = [...list.entries]) => {
    const { type } = await changeOwnData({
      send: () => {
        list.sent += 1;
        return answer();
      },
      load,
      isDone: (now) => hasNewEntry(now, before, (entry) => entry.name === name),
      addition: name,
    });
    return type;
  };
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
])('reports the right result for an addition that %s', async (_name, error, arrives, expected) => {
  const { add, press } = createList('Ola');
  const end = await press('Ola', async () => {
    if (arrives) add('Ola');
    throw error;
  });
  expect(end).toBe(expected);
});

test.each([
  ['was offline all the time', false, 'failed'],
  ['was online for a moment', true, 'unclear'],
])('knows whether a lost change can have arrived if the phone %s', async (_name, returns, expected) => {
  const { list, press } = createList();
  list.isDown = true;
  const setOnline = (isOnline: boolean) => appStore.set(hasUserInternetAtom, isOnline);
  setOnline(false);
  const end = await press(`Eva ${expected}`, async () => {
    if (returns) setOnline(true);
    setOnline(false);
    throw lost;
  });
  setOnline(true);
  expect(end).toBe(expected);
});

test('after an unclear result, looks for the entry before sending it again', async () => {
  const { list, add, press } = createList();
  const loseAnswer = async () => {
    add('Kari');
    throw lost;
  };
  list.isDown = true;
  expect([await press('Kari', loseAnswer), await press('Kari', loseAnswer)]).toEqual(['unclear', 'unclear']);
  list.isDown = false;
  expect([await press('Kari', loseAnswer), list.sent, list.entries.length]).toEqual(['done', 1, 1]);
  // The same again, on purpose
  expect([await press('Kari', async () => add('Kari')), list.sent]).toEqual(['done', 2]);
});

test.each([
  ['looks for it', false],
  ['waits for it', true],
])('doesn’t repeat a request that is answered while the next press %s', async (_name, hasLooked) => {
  jest.useFakeTimers();
  const { list, press } = createList();
  let answer = (_: string) => {};
  const slow = () => new Promise<string>((resolve) => (answer = resolve));
  const first = press('Per', slow);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await first).toBe('unclear');
  const second = press('Per', slow);
  if (hasLooked) await jest.advanceTimersByTimeAsync(0);
  answer('added');
  expect([await second, list.sent]).toEqual(['done', 1]);
});

test('sends a change once for two presses at once or a press after a gateway timeout', async () => {
  jest.useFakeTimers();
  const { list, add, press } = createList();
  const giveUp = () => Promise.reject(refused(504));
  expect(await Promise.all([press('Ida', giveUp), press('Ida', giveUp)])).toEqual(['unclear', 'unclear']);
  expect([await press('Ida', giveUp), list.sent]).toEqual(['unclear', 1]);
  add('Ida');
  expect([await press('Ida', giveUp), list.sent]).toEqual(['done', 1]);
});

test('can add an entry again that arrived late and was then deleted', async () => {
  jest.useFakeTimers();
  const { list, add, press } = createList();
  let arrive = () => {};
  const slow = new Promise<void>((resolve) => (arrive = resolve));
  const first = press('Per', () => slow);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await first).toBe('unclear');
  arrive();
  await jest.advanceTimersByTimeAsync(0);
  expect([await press('Per', async () => add('Per')), list.entries.length]).toEqual(['done', 1]);
});

test.each([
  ['is gone already', false, 'done'],
  ['is still there', true, 'failed'],
])('reports the right result if an entry to delete isn’t found and %s', async (_name, isThere, expected) => {
  const end = await changeOwnData({
    send: () => Promise.reject(refused(404)),
    load: async () => isThere,
    isDone: (isThereNow) => !isThereNow,
  });
  expect(end).toMatchObject({ type: expected, now: isThere });
});

test.each([
  ['answer', true],
  ['failure', false],
])('ignores a late %s once another traveller has signed in', async (_name, succeeds) => {
  const { list, add, press } = createList();
  let end = () => {};
  const answer = new Promise((resolve, reject) => {
    end = () => (succeeds ? resolve({}) : reject(lost));
  });
  const pressed = press('Liv', () => answer);
  await settle();
  signIn('2');
  end();
  expect([await pressed, list.loads]).toEqual(['left', 0]);
  // It isn't mistaken for the next traveller's addition either.
  expect([await press('Liv', async () => {}), list.sent]).toEqual(['done', 2]);
  // A returning traveller doesn't know that the addition arrived.
  signIn('1');
  add('Liv');
  expect([await press('Liv', async () => {}, []), list.sent]).toEqual(['done', 2]);
});

test.each([
  ['what breaks down', refused(500), 'failed', 1],
  ['a gateway that has waited in vain for a backend that is still at it', refused(504), 'unclear', 0],
])('when a failed change counts as over: %s', async (_name, error, expected, timesLooked) => {
  jest.useFakeTimers();
  const answer = Promise.reject(error);
  const { type } = await changeOwnData({ send: () => answer, load: async () => false, isDone: (isThere) => isThere });
  expect(type).toBe(expected);
  const look = jest.fn();
  whenBackendIsDone(answer).then(look);
  await jest.advanceTimersByTimeAsync(5000);
  expect(look).toHaveBeenCalledTimes(timesLooked);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(look).toHaveBeenCalledTimes(1);
});

test('reports a slow change as unclear, not failed, and still notices its end', async () => {
  jest.useFakeTimers();
  let end = () => {};
  const answer = new Promise<void>((resolve) => {
    end = resolve;
  });
  const changing = changeOwnData({ send: () => answer, load: async () => false, isDone: (isThere) => isThere });
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await changing).toMatchObject({ type: 'unclear' });
  const hear = jest.fn();
  whenBackendIsDone(answer).then(hear);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(hear).not.toHaveBeenCalled();
  end();
  await jest.advanceTimersByTimeAsync(0);
  expect(hear).toHaveBeenCalled();
});

test('sends a change once for two presses at once after a failed one', async () => {
  const { list, add, press } = createList();
  expect(await press('Eva', () => Promise.reject(lost))).toBe('failed');
  const arrive = async () => {
    await settle();
    add('Eva');
  };
  expect(await Promise.all([press('Eva', arrive), press('Eva', arrive)])).toEqual(['done', 'done']);
  expect([list.sent, list.entries.length]).toEqual([2, 1]);
});

test('asks for a new login if an outdated one isn’t enough for a change', async () => {
  const profile = { userId: '1' } as UserProfile;
  await setUserProfileState(profile);
  markLoginOutdated(profile);
  const { result } = await renderHook(useLoginState);
  const { press } = createList();
  await act(async () => expect(await press('Hytta', () => Promise.reject(refused(401)))).toBe('left'));
  expect(result.current[0].isNewLoginNeeded).toBe(true);
  await act(clearLoginState);
});
