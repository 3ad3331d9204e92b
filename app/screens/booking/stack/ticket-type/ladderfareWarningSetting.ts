import { keyValueStore } from '../../../../platform/keyValueStore';

const KEY = 'is-ladderfare-warning-modal-permanently-hidden';

/** False when nothing is stored, or nothing that can be read. */
export async function getIsLadderfareWarningModalPermanentlyHidden(): Promise<boolean> {
  try {
    return JSON.parse((await keyValueStore.getItem(KEY)) ?? 'false') === true;
  } catch {
    return false;
  }
}

export async function setIsLadderfareWarningModalPermanentlyHidden(value: boolean): Promise<void> {
  await keyValueStore.setItem(KEY, JSON.stringify(value)).catch(() => {});
}
