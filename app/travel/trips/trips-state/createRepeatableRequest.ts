import { atom } from 'jotai';
import { trackLatestAnswer, trackLatestRequest } from '../../../core/lifecycle/latestRequest';
import { withTimeout } from '../../../core/lifecycle/waitAtMost';
import { appStore } from '../../../core/state/appStore';

export type RemoteState = 'loading' | 'hasValue' | 'hasError';

/** Milliseconds after which a request counts as hanging: a new one can begin, and the traveller is told. */
const PATIENCE = 10_000;

interface Asking<Answer> {
  fetch(): Promise<Answer>;
  take(answer: Answer): void;
  fail(error: unknown): void;
}

/** Coordinates repeated requests for the same data. */
export function createRepeatableRequest() {
  /** The state of the latest request. */
  const stateAtom = atom<RemoteState>('hasValue');
  const requests = trackLatestRequest();
  const answers = trackLatestAnswer();
  let askedAt = 0;

  /**
   * A late answer is still used unless a newer one has arrived. Only the latest request can set the state to failed.
   */
  async function ask<Answer>({ fetch, take, fail }: Asking<Answer>): Promise<void> {
    const isNewest = requests.begin();
    const isNewestAnswer = answers.begin();
    askedAt = Date.now();
    appStore.set(stateAtom, 'loading');
    const answering = fetch().then((answer) => {
      if (!isNewestAnswer()) return;
      take(answer);
      if (isNewest()) appStore.set(stateAtom, 'hasValue');
    });
    try {
      await withTimeout(answering, PATIENCE, 'There is no answer yet');
    } catch (error) {
      if (!isNewest()) return;
      fail(error);
      appStore.set(stateAtom, 'hasError');
    }
  }

  /** Whether a request is running whose answer new callers can share. */
  const isAsking = () => appStore.get(stateAtom) === 'loading' && Date.now() - askedAt < PATIENCE;

  /** Ignores the answers to running requests. */
  function end(): void {
    requests.end();
    answers.end();
    appStore.set(stateAtom, 'hasValue');
  }

  return { stateAtom, ask, isAsking, end };
}
