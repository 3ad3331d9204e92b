import { type DependencyList, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLatestRequest } from '../lifecycle/latestRequest';
import { useKeepFresh } from '../lifecycle/useKeepFresh';
import { FetchError, type FetchRequestState, Loading, NotAsked, SuccessResponse } from './FetchRequestState';

/** Milliseconds after which data is reloaded when the traveller returns to the screen. */
const LIFETIME = 10 * 60_000;

interface Options {
  /** Milliseconds between reloads while the screen is visible. */
  period?: number;
  /** For data that changes by itself, such as departure times: reloads at every trigger, however new the data is. */
  isLive?: boolean;
  /** Loads only when told to. */
  isOnDemand?: boolean;
}

/**
 * A screen's data, how to reload it, and how to show the traveller's changes. Loads at first and when a dependency
 * changes. After a failure or `LIFETIME` it also reloads at the triggers of `useKeepFresh`, silently: only a new answer
 * replaces the old data.
 */
export function useScreenData<Body>(
  request: () => Promise<Body>,
  dependencies: DependencyList = [],
  { period, isLive = period !== undefined, isOnDemand = false }: Options = {},
): [FetchRequestState<Body>, () => Promise<void>, (changed: Body) => void] {
  const [state, setState] = useState<FetchRequestState<Body>>(NotAsked);
  const latestRequest = useLatestRequest();
  const loadedAt = useRef(0);
  const ask = async (isQuiet: boolean) => {
    const isNewest = latestRequest.begin();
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
    latestRequest.end(); // a running load may have read the data before the change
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

/** An answer equal to the last one is ignored, so nothing re-renders and no form resets. */
const hasSameBody = (shown: FetchRequestState<unknown>, body: unknown): boolean =>
  shown.type === 'success' && JSON.stringify(shown.body) === JSON.stringify(body);
