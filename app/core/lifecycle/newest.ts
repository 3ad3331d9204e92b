import { useEffect, useState } from 'react';

/** For questions that overlap, of which only the newest counts. */
export function createNewest() {
  let newest: object | undefined;
  /** For what belongs to the newest question, such as its next page: gives whether that one still counts. */
  const join = () => {
    const own = newest;
    return () => own !== undefined && newest === own;
  };
  return {
    /** Gives whether this one still counts. */
    begin(): () => boolean {
      newest = {};
      return join();
    },
    join,
    /** None of those so far counts any more. */
    end(): void {
      newest = undefined;
    },
  };
}

/**
 * For questions that overlap, of which an older one still helps when those after it fail. `begin` gives what to ask about an answer once it
 * is there: whether no newer one has come before it.
 */
export function createNewestAnswer() {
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
    /** Answers to those so far help nobody any more. */
    end(): void {
      asked += 1;
      answered = asked;
    },
  };
}

/** `createNewest` for a screen's own. What comes when it has gone is too late. */
export function useNewest() {
  const [newest] = useState(createNewest);
  useEffect(() => newest.end, [newest]);
  return newest;
}
