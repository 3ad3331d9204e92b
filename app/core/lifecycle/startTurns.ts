import { useAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { appStore } from '../state/appStore';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';

/** Everything that may ask the traveller something when the app starts, most important first. */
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

/** Urgent questions interrupt the current one. */
const isUrgent = (question?: StartQuestion) => question === 'requiredUpdate' || question === 'sentTicket';

/** While a question is "deciding", later ones in the order wait, but at most `PATIENCE`. */
export type StartWish = 'deciding' | 'wanted' | 'none';

interface Asker {
  id: symbol;
  question: StartQuestion;
  wish: StartWish;
}

interface StartTurns {
  askers: Asker[];
  /** The id of the asker whose turn it is. */
  current?: symbol | undefined;
}

const startTurnsAtom = createAtom<StartTurns>({
  key: GlobalStateKeys.StartTurns,
  owner: 'phone',
  default: { askers: [] },
});

/** The current question stays until it is answered, unless an urgent one turns up. */
function withNextTurn(askers: Asker[], current: symbol | undefined): StartTurns {
  const waiting = ORDER.flatMap((question) => askers.filter((one) => one.question === question && one.wish !== 'none'));
  const [first] = waiting;
  const isStillAsking = waiting.some(({ id, wish }) => id === current && wish === 'wanted');
  if (isStillAsking && !isUrgent(first?.question)) return { askers, current };
  return { askers, current: first?.wish === 'wanted' ? first.id : undefined };
}

/** Milliseconds that a question may stay "deciding". */
const PATIENCE = 5000;

/**
 * Turns "deciding" into "none" after a while: if the phone's storage hangs, other questions and a ticket's link mustn't
 * wait.
 */
function useWishInTime(wish: StartWish): StartWish {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (wish !== 'deciding') return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [wish]);
  return wish === 'deciding' && isLate ? 'none' : wish;
}

/** Returns whether this question may be shown now. Only one is shown at a time. */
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

/** Whether the question is being shown or waits for its turn. */
export const isStartQuestionOpen = (question: StartQuestion): boolean =>
  appStore.get(startTurnsAtom).askers.some((one) => one.question === question && one.wish === 'wanted');

/** Resolves once the question is answered or, with "asked", wants its turn; at once if it isn't to be asked. */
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
