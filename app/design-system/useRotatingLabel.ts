import { useEffect, useState } from 'react';

/** Returns the captions one after the other, each for `delay` milliseconds, and starts again after the last. */
export function useRotatingLabel({ label = [], delay }: { label?: readonly string[]; delay: number }) {
  const [turn, setTurn] = useState(0);
  const count = label.length;
  useEffect(() => {
    if (count < 2) return;
    const timer = setInterval(() => setTurn((current) => current + 1), delay);
    return () => clearInterval(timer);
  }, [count, delay]);
  return label[turn % (count || 1)];
}
