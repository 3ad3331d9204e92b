import { isRefusal } from '../../../core/http/TavoError';
import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { appStore } from '../../../core/state/appStore';
import { stringifyError } from '../../../core/texts/stringifyError';

export type Cancellation<Result> =
  /** The result is missing when only its answer was lost. */
  | { type: 'cancelled'; result?: Result }
  /** What was to be cancelled is as it was. */
  | { type: 'failed' }
  /** The request may have arrived, and nobody can be asked now. */
  | { type: 'unclear' };

interface CancellationSteps<Id, Result> {
  /** Tells one from another. */
  getKey: (id: Id) => string;
  getLogSource?: (id: Id) => LogSource;
  /** Asks for the money back. */
  request: (id: Id) => Promise<Result>;
  /** Looks whether the backend counts it among the cancelled ones. */
  isCancelled: (id: Id) => Promise<boolean>;
  /** Takes it away from what the traveller can use. */
  remove: (id: Id) => void;
}

/** A request that takes longer is taken to have lost its answer. */
const LONGEST_WAIT = 20_000;
const INTERVAL = 2500;
const TIMES_ASKED = 4;

const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds);
  });

/** A way to cancel something once, whatever becomes of the answer. */
export function createCancellation<Id, Result>({
  getKey,
  getLogSource = () => LogSource.MULTIMODAL_TICKET,
  request,
  isCancelled,
  remove,
}: CancellationSteps<Id, Result>) {
  type Ended = Cancellation<Result>;

  /** Finds out how a cancellation ended whose answer was no success. It may still be under way. */
  async function findOut(id: Id, timesAsked: number): Promise<Ended> {
    try {
      for (let asked = 1; ; asked += 1) {
        if (await isCancelled(id)) return { type: 'cancelled' };
        if (asked >= timesAsked) return { type: 'failed' };
        await wait(INTERVAL);
      }
    } catch {
      return { type: 'unclear' };
    }
  }

  async function requestCancellation(id: Id): Promise<Ended> {
    const isLate = wait(LONGEST_WAIT).then(() => {
      throw new Error('The refund takes too long');
    });
    try {
      return { type: 'cancelled', result: await Promise.race([request(id), isLate]) };
    } catch (error) {
      remoteLogger.error(getLogSource(id), stringifyError(error as object));
      return findOut(id, isRefusal(error) ? 1 : TIMES_ASKED);
    }
  }

  /**
   * While one is under way or has succeeded, every further call joins it. What is cancelled leaves the traveller's lists,
   * whatever is on the screen by then.
   */
  function joining(begin: (id: Id) => Promise<Ended>) {
    const known = new Map<string, Promise<Ended>>();
    return (id: Id): Promise<Ended> => {
      const key = getKey(id);
      const begun =
        known.get(key) ??
        begin(id).then((ended) => {
          if (ended.type === 'cancelled') remove(id);
          else known.delete(key);
          return ended;
        });
      known.set(key, begun);
      return begun;
    };
  }

  /** Looks again whether it was cancelled, without asking for it. */
  const settle = joining((id) => findOut(id, TIMES_ASKED));

  function settleWhenOnline(id: Id): void {
    const stop = appStore.sub(hasUserInternetAtom, async () => {
      if (!appStore.get(hasUserInternetAtom)) return;
      const { type } = await settle(id);
      if (type !== 'unclear') stop();
    });
  }

  /** Asks for the refund, once. */
  const cancel = joining(async (id) => {
    const ended = await requestCancellation(id);
    if (ended.type === 'unclear') settleWhenOnline(id);
    return ended;
  });

  return { cancel, settle };
}
