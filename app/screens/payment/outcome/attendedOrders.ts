import { atom } from 'jotai';
import { appStore } from '../../../core/state/appStore';

/** The IDs of orders that a payment on the screen is checking already. */
export const attendedOrdersAtom = atom<string[]>([]);

export function attendOrder(orderId: string, isAttended: boolean): void {
  const attended = appStore.get(attendedOrdersAtom);
  if (attended.includes(orderId) === isAttended) return;
  appStore.set(attendedOrdersAtom, isAttended ? [...attended, orderId] : attended.filter((id) => id !== orderId));
}
