import { atom } from 'jotai';
import { inTimeOrFail } from '../../../core/lifecycle/inTime';
import { createNewest, createNewestAnswer } from '../../../core/lifecycle/newest';
import { appStore } from '../../../core/state/appStore';

export type RemoteState = 'loading' | 'hasValue' | 'hasError';

/** Milliseconds after which a question is taken to hang: others no longer join it, and the traveller is told. */
const PATIENCE = 10_000;

interface Asking<Answer> {
  fetch(): Promise<Answer>;
  take(answer: Answer): void;
  fail(error: unknown): void;
}

/** For what the backend is asked time and again. */
export function createQuestions() {
  /** How the newest one stands. */
  const stateAtom = atom<RemoteState>('hasValue');
  const questions = createNewest();
  const answers = createNewestAnswer();
  let askedAt = 0;

  /** An answer is taken unless a newer one was there before it, however late it comes. Only the newest question can fail. */
  async function ask<Answer>({ fetch, take, fail }: Asking<Answer>): Promise<void> {
    const isNewest = questions.begin();
    const isNewestAnswer = answers.begin();
    askedAt = Date.now();
    appStore.set(stateAtom, 'loading');
    const answering = fetch().then((answer) => {
      if (!isNewestAnswer()) return;
      take(answer);
      if (isNewest()) appStore.set(stateAtom, 'hasValue');
    });
    try {
      await inTimeOrFail(answering, PATIENCE, 'There is no answer yet');
    } catch (error) {
      if (!isNewest()) return;
      fail(error);
      appStore.set(stateAtom, 'hasError');
    }
  }

  /** Whoever asks now can wait for the answer that is on its way. */
  const isAsking = () => appStore.get(stateAtom) === 'loading' && Date.now() - askedAt < PATIENCE;

  /** What is on its way is out of date, or another traveller's. */
  function end(): void {
    questions.end();
    answers.end();
    appStore.set(stateAtom, 'hasValue');
  }

  return { stateAtom, ask, isAsking, end };
}
