import { type DependencyList, useRef } from 'react';
import { useFreshFetchRequest } from '../../../core/remoteData/useFetchRequest';

/**
 * Runs a screen's request. Only the answer to the newest one counts. No timer asks again, but whoever comes back finds what is
 * true then.
 */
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
  return useFreshFetchRequest(ask, dependencies);
}
