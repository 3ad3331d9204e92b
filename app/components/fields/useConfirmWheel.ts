import { useEffect, useEffectEvent, useReducer } from 'react';
import { turningWheel } from './turningWheel';

/** For the confirm button below a date wheel: waits until the wheel has reported the date that the traveller sees. */
export function useConfirmWheel(handOver: () => void): () => void {
  const [presses, countPress] = useReducer((count: number) => count + 1, 0);
  const act = useEffectEvent(handOver);
  // In an effect, so that the new date is already in the state.
  useEffect(() => {
    if (presses > 0) act();
  }, [presses]);
  return () => turningWheel.whenAtRest(countPress);
}
