import { type DependencyList, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNewest } from '../lifecycle/newest';
import { useKeepFresh } from '../lifecycle/useKeepFresh';
import { FetchError, type FetchRequestState, Loading, NotAsked, SuccessResponse } from './FetchRequestState';

/** Milliseconds after which whatever is shown counts as old when the traveller returns to it. */
const LIFETIME = 10 * 60_000;

interface Options {
  /** Milliseconds after which it loads again while the traveller looks. */
  period?: number;
  /** It changes by itself, as times do: also what has just come loads again at each occasion. */
  isLive?: boolean;
  /** Loads only when it is told to. */
  isOnDemand?: boolean;
}

/**
 * What one screen shows of the backend, how to load it anew, and how to show what the traveller has changed since. It loads when it is first shown, when a dependency changes and, after a
 * failure or a long time, at each occasion of `useKeepFresh`. That doesn't show until there is an answer, and never when it says nothing
 * new; a failure takes the place only of an older one.
 */
export function useScreenData<Body>(
  request: () => Promise<Body>,
  dependencies: DependencyList = [],
  { period, isLive = period !== undefined, isOnDemand = false }: Options = {},
): [FetchRequestState<Body>, () => Promise<void>, (changed: Body) => void] {
  const [state, setState] = useState<FetchRequestState<Body>>(NotAsked);
  const newest = useNewest();
  const loadedAt = useRef(0);
  const ask = async (isQuiet: boolean) => {
    const isNewest = newest.begin();
    if (!isQuiet) setState(Loading);
    try {
      const body = await request();
      if (!isNewest()) return;
      loadedAt.current = Date.now();
      setState((shown) => (isQuiet && hasSameBody(shown, body) ? shown : SuccessResponse(body)));
    } catch (error) {
      if (isNewest()) setState((shown) => (isQuiet && shown.type === 'success' ? shown : FetchError(error)));
    }
  };
  const load = () => ask(false);
  const show = (changed: Body) => {
    newest.end(); // what is still under way may be from before the change
    setState(SuccessResponse(changed));
  };
  const loadNow = useEffectEvent(load);
  useEffect(() => {
    if (!isOnDemand) loadNow();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to load again
  }, dependencies);
  const isDue = () =>
    state.type === 'error' || (state.type === 'success' && (isLive || Date.now() - loadedAt.current > LIFETIME));
  useKeepFresh(() => isDue() && ask(true), period, state.type === 'error' ? state : undefined);
  return [state, load, show];
}

/** Nothing is drawn again, and no form begins anew, for an answer that says what the last one did. */
const hasSameBody = (shown: FetchRequestState<unknown>, body: unknown): boolean =>
  shown.type === 'success' && JSON.stringify(shown.body) === JSON.stringify(body);
