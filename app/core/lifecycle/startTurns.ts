import { useAtom } from 'jotai';
import { useEffect } from 'react';
import { appStore } from '../state/appStore';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';

/** What may want the traveller's attention when the app starts, the most important first. */
const ORDER = ['onboarding', 'cookies', 'offeredUpdate', 'taxiRating', 'popup'] as const;
type StartQuestion = (typeof ORDER)[number];

/** "deciding" holds back whatever comes later in the order. */
export type StartWish = 'deciding' | 'wanted' | 'none';

const startTurnsAtom = createAtom<Partial<Record<StartQuestion, StartWish>>>({
  key: GlobalStateKeys.StartTurns,
  default: {},
});

/** Tells whether it is this question's turn: one thing asks at a time. */
export function useStartTurn(question: StartQuestion, wish: StartWish): boolean {
  const [turns, setTurns] = useAtom(startTurnsAtom);
  useEffect(() => setTurns((current) => ({ ...current, [question]: wish })), [question, wish, setTurns]);
  useEffect(() => () => setTurns((current) => ({ ...current, [question]: 'none' })), [question, setTurns]);
  const isBusy = (other: StartQuestion) => (turns[other] ?? 'none') !== 'none';
  return wish === 'wanted' && turns[question] === 'wanted' && !ORDER.slice(0, ORDER.indexOf(question)).some(isBusy);
}

/** Resolves once the question has been answered, or is not to be asked. */
export function waitForStartQuestion(question: StartQuestion): Promise<void> {
  const isOver = () => (appStore.get(startTurnsAtom)[question] ?? 'none') === 'none';
  if (isOver()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = appStore.sub(startTurnsAtom, () => {
      if (!isOver()) return;
      stop();
      resolve();
    });
  });
}
