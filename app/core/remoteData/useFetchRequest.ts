import { type DependencyList, useCallback, useEffect, useRef, useState } from 'react';
import type { TavoError } from '../http/TavoError';
import { useKeepFresh } from '../lifecycle/useKeepFresh';
import { FetchError, type FetchRequestState, Loading, NotAsked, SuccessResponse } from './FetchRequestState';

/**
 * Runs a screen's request: when first shown, on every change of the dependencies and whenever `run` is called, which
 * never rejects. The last request to end sets the state; an aborted one leaves it as it is.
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

/** The same, but a new run keeps the last good body in sight until it ends. */
export function useReloadableFetchRequest<Body>(
  request: () => Promise<Body>,
  dependencies: DependencyList = [],
  runAutomatically = true,
): [FetchRequestState<Body>, () => Promise<void>] {
  const [state, run] = useFetchRequest(request, dependencies, runAutomatically);
  const lastBody = useRef<Body>(undefined);
  useEffect(() => {
    if (state.type === 'success') lastBody.current = state.body;
    if (state.type === 'error') lastBody.current = undefined;
  }, [state]);
  if (state.type === 'loading' && lastBody.current) return [{ type: 'reloading', body: lastBody.current }, run];
  return [state, run];
}

/**
 * The same for what should stay true while it is looked at: it loads again at each occasion of `useKeepFresh`. That doesn't
 * show until there is an answer; a failure takes the place only of an older one.
 */
export function useFreshFetchRequest<Body>(
  request: () => Promise<Body>,
  dependencies: DependencyList = [],
  period?: number,
  runAutomatically = true,
): [FetchRequestState<Body>, () => Promise<void>] {
  const [state, run, setState] = useFetchRequest(request, dependencies, runAutomatically);
  const shown = useRef(state);
  shown.current = state;
  useKeepFresh(() => {
    if (state.type !== 'success' && state.type !== 'error') return false;
    // What the traveller has asked for since counts more.
    const settle = (next: FetchRequestState<Body>) => shown.current === state && setState(next);
    return request().then(
      (body) => settle(SuccessResponse(body)),
      (error) => state.type === 'error' && settle(FetchError(error)),
    );
  }, period);
  return [state, run];
}
