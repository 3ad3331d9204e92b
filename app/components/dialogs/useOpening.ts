import { useState } from 'react';

/** The number of the opening, for a key: what is opened again while it still leaves begins anew. */
export function useOpening(isVisible: boolean): number {
  const [last, setLast] = useState({ isVisible, opening: 0 });
  if (last.isVisible !== isVisible) setLast({ isVisible, opening: last.opening + (isVisible ? 1 : 0) });
  return last.opening;
}
