import { type RefObject, useEffect, useRef } from 'react';

/** Whether the component is still mounted, for answers that arrive late. */
export function useIsMounted(): Readonly<RefObject<boolean>> {
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return isThere;
}
