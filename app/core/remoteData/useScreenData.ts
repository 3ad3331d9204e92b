import { type DependencyList, useEffect, useEffectEvent, useState } from 'react';
import { useNewest } from '../lifecycle/newest';
import { useKeepFresh } from '../lifecycle/useKeepFresh';
import { FetchError, type FetchRequestState, Loading, NotAsked, SuccessResponse } from './FetchRequestState';

interface Options {
  /** Milliseconds after which it loads again while the traveller looks. */
  period?: number;
  /** It changes by itself, as times do: after a success, too, it loads again at each occasion. */
  isLive?: boolean;
  /** Loads only when it is told to. */
  isOnDemand?: boolean;
}

/**
 * What one screen shows of the backend, and how to load it anew. It loads when it is first shown, when a dependency changes and, after a
 * failure, at each occasion of `useKeepFresh`. That doesn't show until there is an answer; a failure takes the place only of an older one.
 */
export function useScreenData<Body>(
  request: () => Promise<Body>,
  dependencies: DependencyList = [],
  { period, isLive = period !== undefined, isOnDemand = false }: Options = {},
): [FetchRequestState<Body>, () => Promise<void>] {
  const [state, setState] = useState<FetchRequestState<Body>>(NotAsked);
  const newest = useNewest();
  const ask = async (isQuiet: boolean) => {
    const isNewest = newest.begin();
    if (!isQuiet) setState(Loading);
    try {
      const body = await request();
      if (isNewest()) setState(SuccessResponse(body));
    } catch (error) {
      if (isNewest()) setState((shown) => (isQuiet && shown.type === 'success' ? shown : FetchError(error)));
    }
  };
  const load = () => ask(false);
  const loadNow = useEffectEvent(load);
  useEffect(() => {
    if (!isOnDemand) loadNow();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to load again
  }, dependencies);
  const isDue = state.type === 'error' || (isLive && state.type === 'success');
  useKeepFresh(() => isDue && ask(true), period, state.type === 'error' ? state : undefined);
  return [state, load];
}
