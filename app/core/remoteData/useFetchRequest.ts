import { type DependencyList, useCallback, useEffect, useState } from 'react';
import type { TavoError } from '../http/TavoError';
import { FetchError, type FetchRequestState, Loading, NotAsked, SuccessResponse } from './FetchRequestState';

/**
 * For requests that only the traveller repeats; a screen's content uses `useScreenData`. Runs at first, when a
 * dependency changes and when `run` is called, which never rejects. The last to end sets the state, unless aborted.
 */
export function useFetchRequest<Body>(
  request: () => Promise<Body>,
  dependencies: DependencyList = [],
  runAutomatically = true,
): [FetchRequestState<Body>, () => Promise<void>, (state: FetchRequestState<Body>) => void] {
  const [state, setState] = useState<FetchRequestState<Body>>(NotAsked);
  const run = useCallback(async () => {
    setState(Loading);
    try {
      setState(SuccessResponse(await request()));
    } catch (error) {
      if ((error as Partial<TavoError> | undefined)?.error?.name !== 'AbortError') setState(FetchError(error));
    }
  }, [request]);

  useEffect(() => {
    if (runAutomatically) run();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to run again, not the request's identity
  }, dependencies);

  return [state, run, setState];
}

/** Like `useFetchRequest`, but keeps the last body while loading again, marked as possibly outdated. */
export function useReloadableFetchRequest<Body>(
  request: () => Promise<Body>,
  dependencies: DependencyList = [],
  runAutomatically = true,
): [FetchRequestState<Body>, () => Promise<void>] {
  const [state, run] = useFetchRequest(request, dependencies, runAutomatically);
  const [last, setLast] = useState(state);
  if ((state.type === 'success' || state.type === 'error') && state !== last) setLast(state);
  if (state.type === 'loading' && last.type === 'success' && last.body)
    return [{ type: 'reloading', body: last.body }, run];
  return [state, run];
}
