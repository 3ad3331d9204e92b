import { useState } from 'react';

/** Counts openings. As a `key` it resets the content, even when reopened while still closing. */
export function useOpenCount(isVisible: boolean): number {
  const [last, setLast] = useState({ isVisible, opening: 0 });
  if (last.isVisible !== isVisible) setLast({ isVisible, opening: last.opening + (isVisible ? 1 : 0) });
  return last.opening;
}
