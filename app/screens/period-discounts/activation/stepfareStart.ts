import { atom, useAtomValue, useSetAtom } from 'jotai';
import { inTime } from '../../../core/lifecycle/inTime';

/** Of which order the traveller wants to start a period with. It outlives the summary, as the backend's record does. */
const startingOrderAtom = atom<string | null>(null);

/** Whether this purchase starts a new period. */
export function useStartNewStepfare(orderId: string | undefined) {
  const startingOrder = useAtomValue(startingOrderAtom);
  const setStartingOrder = useSetAtom(startingOrderAtom);
  return {
    startNewStepfare: orderId !== undefined && startingOrder === orderId,
    setStartNewStepfare: (isOn: boolean) => setStartingOrder(isOn && orderId !== undefined ? orderId : null),
  };
}

let running: Promise<boolean> | undefined;

/** Tells whoever goes on to the payment that the backend is being asked. */
export function followStepfareSwitch(request: Promise<boolean>): void {
  running = request;
  void request.finally(() => {
    if (running === request) running = undefined;
  });
}

const PATIENCE = 10_000;

/** Waits for a switch that is being saved. False when that fails: the traveller must see so before paying. */
export async function isStepfareSwitchSaved(): Promise<boolean> {
  if (!running) return true;
  return (await inTime(running, PATIENCE).catch(() => false)) ?? false;
}
