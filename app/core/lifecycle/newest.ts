import { useEffect, useState } from 'react';

/** For questions that overlap, of which only the newest counts. */
export function createNewest() {
  let newest: object | undefined;
  return {
    /** Gives whether this one still counts. */
    begin(): () => boolean {
      const own = {};
      newest = own;
      return () => newest === own;
    },
    /** None of those so far counts any more. */
    end(): void {
      newest = undefined;
    },
  };
}

/** The same for a screen's own. What comes when it has gone is too late. */
export function useNewest() {
  const [newest] = useState(createNewest);
  useEffect(() => newest.end, [newest]);
  return newest;
}
