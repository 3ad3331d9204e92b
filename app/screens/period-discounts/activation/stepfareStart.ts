import { atom, useAtomValue, useSetAtom } from 'jotai';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';

/** The order with which the traveller wants to start a period. Outlives the summary, like the backend's record. */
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

/** After a failure, the backend may have either choice. Saves the shown one again. */
let unsure: { orderId: string; saveAgain: () => Promise<boolean> } | undefined;

/** Registers the running request, so that the payment can wait for it. */
export function followStepfareSwitch(request: Promise<boolean>): void {
  running = request;
  unsure = undefined;
  void request.finally(() => {
    if (running === request) running = undefined;
  });
}

export function saveBeforePayment(orderId: string, saveAgain: () => Promise<boolean>): void {
  unsure = { orderId, saveAgain };
}

/** Milliseconds that a payment waits for the switch, whose late answer still counts. */
const PATIENCE = 10_000;

const isDoneInTime = async (request: Promise<boolean>): Promise<boolean> =>
  (await waitAtMost(request, PATIENCE).catch(() => false)) ?? false;

/** Waits until the switch is saved. False if that fails, so that the traveller sees the result before paying. */
export async function isStepfareSwitchSaved(orderId: string): Promise<boolean> {
  if (running) return isDoneInTime(running);
  const last = unsure;
  // Don't refuse the ticket if this fails as well: then the backend won't have saved the first attempt either.
  if (last?.orderId === orderId && (await isDoneInTime(last.saveAgain())) && unsure === last) unsure = undefined;
  return true;
}
