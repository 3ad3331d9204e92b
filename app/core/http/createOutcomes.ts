import { inTime } from '../lifecycle/inTime';
import { wait } from '../lifecycle/wait';

export type Outcome<Result> =
  /** Without a result if the request succeeded but its answer was lost. */
  | { type: 'done'; result?: Result | undefined }
  /** Nothing was changed. */
  | { type: 'failed'; isRefused?: boolean }
  /**
   * The request may have arrived, or the backend may still be working on it. `later` resolves once the outcome is
   * known.
   */
  | { type: 'unclear'; later?: Promise<Outcome<Result>> };

export interface OutcomesOptions<Id> {
  /** Identifies a request. */
  getKey: (id: Id) => string;
  /** Asks the backend whether the request was carried out. Rejects when the backend can't be reached. */
  isDone: (id: Id) => Promise<boolean>;
  /** Called once a request is known to be carried out, whatever screen is open by then. */
  onDone: (id: Id) => void;
}

/** Milliseconds that one check of the outcome may take. */
const LONGEST_LOOK = 10_000;
const INTERVAL = 2500;

/** Keeps track of the outcome of requests. A request that is done is never sent or checked again. */
export function createOutcomes<Id, Result>(
  { getKey, isDone, onDone }: OutcomesOptions<Id>,
  /** Whether the backend may still be working on the request. */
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

  /** Callers that ask while a request is running share its result. */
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

  /** Asks the backend for the outcome, up to `timesAsked` times. */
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
