import { atom } from 'jotai';
import { appStore } from '../../../core/state/appStore';

/** The IDs of orders that a payment on the screen is checking already. */
export const ordersCheckedOnScreenAtom = atom<string[]>([]);

export function setCheckedOnScreen(orderId: string, isChecked: boolean): void {
  const checked = appStore.get(ordersCheckedOnScreenAtom);
  if (checked.includes(orderId) === isChecked) return;
  appStore.set(ordersCheckedOnScreenAtom, isChecked ? [...checked, orderId] : checked.filter((id) => id !== orderId));
}
