import { keyValueStore } from '../../../../platform/keyValueStore';

const KEY = 'dont-show-again-ladderfare-warning-for-lavpris';

/** Whether to show the notice: yes, unless the traveller has said no. */
export async function getBooleanForLadderfareModal(): Promise<boolean> {
  try {
    return JSON.parse((await keyValueStore.getItem(KEY)) ?? 'true') !== false;
  } catch {
    return true;
  }
}

export async function setBooleanForLadderfareModal(isShown: boolean): Promise<void> {
  await keyValueStore.setItem(KEY, JSON.stringify(isShown)).catch(() => {});
}
