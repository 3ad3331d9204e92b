import { useEffect, useState } from 'react';

/** For overlapping requests of which only the newest counts. */
export function trackLatestRequest() {
  let newest: object | undefined;
  /**
   * For follow-ups of the newest request, such as its next page. Returns a check whether that request is still the
   * newest.
   */
  const join = () => {
    const own = newest;
    return () => own !== undefined && newest === own;
  };
  return {
    /** Starts a request. Returns a check whether it is still the newest. */
    begin(): () => boolean {
      newest = {};
      return join();
    },
    join,
    /** Makes all requests so far outdated. */
    end(): void {
      newest = undefined;
    },
  };
}

/**
 * For overlapping requests where an older answer is still useful if newer requests fail. `begin` returns a check to
 * call when the answer arrives: false if a newer request was answered first.
 */
export function trackLatestAnswer() {
  let asked = 0;
  let answered = 0;
  return {
    begin(): () => boolean {
      asked += 1;
      const own = asked;
      return () => {
        answered = Math.max(answered, own);
        return own === answered;
      };
    },
    /** Makes all requests so far outdated. */
    end(): void {
      asked += 1;
      answered = asked;
    },
  };
}

/** `trackLatestRequest` for one screen. Answers that arrive after it has closed are ignored. */
export function useLatestRequest() {
  const [newest] = useState(trackLatestRequest);
  useEffect(() => newest.end, [newest]);
  return newest;
}
