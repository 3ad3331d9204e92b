import { useEffect, useEffectEvent, useReducer } from 'react';
import { turningWheel } from './turningWheel';

/** For the button below a wheel: it hands over what the traveller sees, with the date that the wheel may tell only later. */
export function useConfirmWheel(handOver: () => void): () => void {
  const [presses, countPress] = useReducer((count: number) => count + 1, 0);
  const act = useEffectEvent(handOver);
  // By then the date is in the state.
  useEffect(() => {
    if (presses > 0) act();
  }, [presses]);
  return () => turningWheel.whenAtRest(countPress);
}
