import { useAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { appStore } from '../state/appStore';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';

/** What may want the traveller's attention when the app starts, the most important first. */
const ORDER = [
  'requiredUpdate',
  'sentTicket',
  'onboarding',
  'cookies',
  'newLogin',
  'offeredUpdate',
  'taxiRating',
  'popup',
] as const;
type StartQuestion = (typeof ORDER)[number];

/** These wait for nobody: who is asking steps back until they are over. */
const isUrgent = (question?: StartQuestion) => question === 'requiredUpdate' || question === 'sentTicket';

/** "deciding" holds back whatever comes later in the order, but not for ever. */
export type StartWish = 'deciding' | 'wanted' | 'none';

interface Asker {
  id: symbol;
  question: StartQuestion;
  wish: StartWish;
}

interface StartTurns {
  askers: Asker[];
  /** Whose turn it is. */
  current?: symbol | undefined;
}

const startTurnsAtom = createAtom<StartTurns>({
  key: GlobalStateKeys.StartTurns,
  owner: 'phone',
  default: { askers: [] },
});

/** Who is asking goes on until it is over, unless something urgent turns up. */
function withNextTurn(askers: Asker[], current: symbol | undefined): StartTurns {
  const waiting = ORDER.flatMap((question) => askers.filter((one) => one.question === question && one.wish !== 'none'));
  const [first] = waiting;
  const isStillAsking = waiting.some(({ id, wish }) => id === current && wish === 'wanted');
  if (isStillAsking && !isUrgent(first?.question)) return { askers, current };
  return { askers, current: first?.wish === 'wanted' ? first.id : undefined };
}

/** Milliseconds to decide in. */
const PATIENCE = 5000;

/** Who can't decide, because the phone's storage doesn't answer, keeps neither the others nor a ticket's link waiting. */
function useWishInTime(wish: StartWish): StartWish {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (wish !== 'deciding') return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [wish]);
  return wish === 'deciding' && isLate ? 'none' : wish;
}

/** Tells whether it is this question's turn: one thing asks at a time. */
export function useStartTurn(question: StartQuestion, ownWish: StartWish): boolean {
  const wish = useWishInTime(ownWish);
  const [id] = useState(() => Symbol(question));
  const [{ current }, setTurns] = useAtom(startTurnsAtom);
  useEffect(() => {
    setTurns(({ askers, current: before }) => {
      const isKnown = askers.some((one) => one.id === id);
      const asker = { id, question, wish };
      return withNextTurn(isKnown ? askers.map((one) => (one.id === id ? asker : one)) : [...askers, asker], before);
    });
  }, [id, question, wish, setTurns]);
  useEffect(
    () => () =>
      setTurns(({ askers, current: before }) =>
        withNextTurn(
          askers.filter((one) => one.id !== id),
          before,
        ),
      ),
    [id, setTurns],
  );
  return wish === 'wanted' && current === id;
}

/** Whether it waits for the traveller's answer, or for its turn. */
export const isStartQuestionOpen = (question: StartQuestion): boolean =>
  appStore.get(startTurnsAtom).askers.some((one) => one.question === question && one.wish === 'wanted');

/** Resolves once the question has been answered, or at least is being asked; at once when it is not to be asked. */
export function waitForStartQuestion(question: StartQuestion, until: 'asked' | 'answered' = 'answered'): Promise<void> {
  const isReached = ({ wish }: Asker) => wish === 'none' || (until === 'asked' && wish === 'wanted');
  const isOver = () => appStore.get(startTurnsAtom).askers.every((one) => one.question !== question || isReached(one));
  if (isOver()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = appStore.sub(startTurnsAtom, () => {
      if (!isOver()) return;
      stop();
      resolve();
    });
  });
}
