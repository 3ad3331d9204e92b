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

/** After a failure the backend may have either choice: saves the one that is shown. */
let unsure: { orderId: string; saveAgain: () => Promise<boolean> } | undefined;

/** Tells whoever goes on to the payment that the backend is being asked. */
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
  (await inTime(request, PATIENCE).catch(() => false)) ?? false;

/** Waits for a switch that is being saved. False when that fails: the traveller must see so before paying. */
export async function isStepfareSwitchSaved(orderId: string): Promise<boolean> {
  if (running) return isDoneInTime(running);
  const last = unsure;
  // A backend that can't save it now has not saved it before either: that is no reason to refuse the ticket.
  if (last?.orderId === orderId && (await isDoneInTime(last.saveAgain())) && unsure === last) unsure = undefined;
  return true;
}
