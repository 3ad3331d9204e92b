import { type DependencyList, useRef } from 'react';
import { useReloadableFetchRequest } from '../../../core/remoteData/useFetchRequest';

/** Runs a screen's request. Only the answer to the newest one counts. */
export function useNewestRequest<Body>(request: () => Promise<Body>, dependencies: DependencyList) {
  const newest = useRef<object>(undefined);
  const ask = async () => {
    const question = {};
    newest.current = question;
    try {
      return await request();
    } finally {
      if (newest.current !== question) await new Promise(() => undefined);
    }
  };
  return useReloadableFetchRequest(ask, dependencies);
}
