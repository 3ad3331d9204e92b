import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { createElement, type ReactNode } from 'react';
import { appStore } from '../state/appStore';
import { type StartWish, useStartTurn, waitForStartQuestion } from './startTurns';

type Wishes = Partial<Record<Parameters<typeof useStartTurn>[0], StartWish>>;

const useTurns = (wishes: Wishes) => ({
  requiredUpdate: useStartTurn('requiredUpdate', wishes.requiredUpdate ?? 'none'),
  cookies: useStartTurn('cookies', wishes.cookies ?? 'none'),
  offeredUpdate: useStartTurn('offeredUpdate', wishes.offeredUpdate ?? 'none'),
  sentTicket: useStartTurn('sentTicket', wishes.sentTicket ?? 'none'),
});

/** Renders once with each set of wishes and returns whose turn it was each time. */
async function ask(...steps: Wishes[]) {
  const { result, rerender, unmount } = await renderHook(useTurns, { initialProps: {} as Wishes });
  const turns: string[] = [];
  for (const wishes of steps) {
    await rerender(wishes);
    const current = Object.entries(result.current).flatMap(([question, isItsTurn]) => (isItsTurn ? [question] : []));
    turns.push(current.join(' and '));
  }
  await unmount();
  return turns;
}

test.each<[string, Wishes[], string[]]>([
  [
    'two that meet ask one after the other, the more important first',
    [{ offeredUpdate: 'wanted', cookies: 'wanted' }, { offeredUpdate: 'wanted' }, {}],
    ['cookies', 'offeredUpdate', ''],
  ],
  [
    'who is asking is not interrupted by what turns up later',
    [{ offeredUpdate: 'wanted' }, { offeredUpdate: 'wanted', cookies: 'wanted' }, { cookies: 'wanted' }],
    ['offeredUpdate', 'offeredUpdate', 'cookies'],
  ],
  [
    'one that is still deciding holds back the later ones',
    [{ cookies: 'deciding', offeredUpdate: 'wanted' }, { offeredUpdate: 'wanted' }],
    ['', 'offeredUpdate'],
  ],
  [
    'a required update waits for nobody',
    [{ cookies: 'wanted' }, { cookies: 'wanted', requiredUpdate: 'wanted' }],
    ['cookies', 'requiredUpdate'],
  ],
  [
    'who is asking steps back for a ticket, and asks again after it',
    [{ offeredUpdate: 'wanted' }, { offeredUpdate: 'wanted', sentTicket: 'wanted' }, { offeredUpdate: 'wanted' }],
    ['offeredUpdate', 'sentTicket', 'offeredUpdate'],
  ],
])('start-up questions: %s', async (_, steps, turns) => {
  expect(await ask(...steps)).toEqual(turns);
});

test('a question undecided for 5 seconds lets the others ask, and can still come later', async () => {
  jest.useFakeTimers();
  const { result, rerender } = await renderHook(useTurns, {
    initialProps: { cookies: 'deciding', offeredUpdate: 'wanted' } as Wishes,
  });
  expect(result.current.offeredUpdate).toBe(false);
  await act(() => jest.advanceTimersByTime(5000));
  expect(result.current.offeredUpdate).toBe(true);
  await rerender({ cookies: 'wanted' });
  expect(result.current.cookies).toBe(true);
  jest.useRealTimers();
});

test('waitForStartQuestion resolves once the question is answered', async () => {
  const { rerender } = await renderHook(({ wish }: { wish: StartWish }) => useStartTurn('onboarding', wish), {
    initialProps: { wish: 'wanted' },
    wrapper: ({ children }: { children: ReactNode }) => createElement(Provider, { store: appStore }, children),
  });
  const isOver = jest.fn();
  const waiting = waitForStartQuestion('onboarding').then(isOver);
  await Promise.resolve();
  expect(isOver).not.toHaveBeenCalled();
  await waitForStartQuestion('onboarding', 'asked');
  await rerender({ wish: 'none' });
  await waiting;
});
