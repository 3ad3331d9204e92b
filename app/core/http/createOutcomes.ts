import { inTime } from '../lifecycle/inTime';
import { wait } from '../lifecycle/wait';

export type Outcome<Result> =
  /** The result is missing when only its answer was lost. */
  | { type: 'done'; result?: Result | undefined }
  /** Everything is as it was. */
  | { type: 'failed'; isRefused?: boolean }
  /** The request may have arrived, or the backend may still be at it. `later` tells once somebody knows. */
  | { type: 'unclear'; later?: Promise<Outcome<Result>> };

export interface OutcomesOptions<Id> {
  /** Tells one from another. */
  getKey: (id: Id) => string;
  /** Looks whether the backend has done it. Rejects when nobody can be asked. */
  isDone: (id: Id) => Promise<boolean>;
  /** Once it is known to be done, whatever is on the screen by then. */
  onDone: (id: Id) => void;
}

/** Milliseconds for one look at how it stands. */
const LONGEST_LOOK = 10_000;
const INTERVAL = 2500;

/** What has become of requests, as far as anybody knows. What is done stays done. */
export function createOutcomes<Id, Result>(
  { getKey, isDone, onDone }: OutcomesOptions<Id>,
  /** Whether the backend may still be at it. */
  isOpen: (key: string) => boolean,
) {
  type Ended = Outcome<Result>;
  const done = new Map<string, Ended>();

  function finish(id: Id, result?: Result): Ended {
    const known = done.get(getKey(id));
    if (known) return known;
    const ended: Ended = { type: 'done', result };
    done.set(getKey(id), ended);
    onDone(id);
    return ended;
  }

  /** Whoever asks while one is under way joins it. */
  function joining(begin: (id: Id) => Promise<Ended>) {
    const running = new Map<string, Promise<Ended>>();
    return async (id: Id): Promise<Ended> => {
      const key = getKey(id);
      const known = done.get(key);
      if (known) return known;
      const begun = running.get(key) ?? begin(id).finally(() => running.delete(key));
      running.set(key, begun);
      const ended = await begun;
      return done.get(key) ?? ended;
    };
  }

  /** Asks the backend how it stands. */
  async function look(id: Id, timesAsked: number): Promise<Ended> {
    try {
      for (let asked = 1; ; asked += 1) {
        const isFound = await inTime(isDone(id), LONGEST_LOOK);
        if (isFound) return finish(id);
        if (isFound === undefined) return { type: 'unclear' };
        if (asked >= timesAsked) return { type: isOpen(getKey(id)) ? 'unclear' : 'failed' };
        await wait(INTERVAL);
      }
    } catch {
      return { type: 'unclear' };
    }
  }

  return { finish, joining, look };
}
