/*
 * Remembers under a key whether a piece of information has been dismissed. Only a stored false
 * hides it, so a missing or unreadable value means that it is shown.
 */
import { useEffect, useState } from 'react';
import { getValueFor, setValueFor } from './keyValueStorage';

export const TRAIN_LIVE_POSITION_POPOVER = 'train-live-position-popover';
export const TRAIN_LIVE_POSITION_MODAL = 'train-live-position-modal';
export const TRAIN_ROUTE_CHANGE_MESSAGE = 'train-route-change-message';

/** Whether to show a piece of information: yes, until the traveller has dismissed it. */
export const getShowComponentBooleanFor = async (key: string): Promise<boolean> => (await getValueFor(key)) !== false;

export const setShowComponentBooleanFor = (key: string, value: boolean): Promise<void> => setValueFor(key, value);

export async function resetAllShowComponentBooleans(): Promise<void> {
  // A key that isn't listed here keeps its stored choice.
  const keys = [TRAIN_LIVE_POSITION_POPOVER, TRAIN_LIVE_POSITION_MODAL, TRAIN_ROUTE_CHANGE_MESSAGE];
  for (const key of keys) setShowComponentBooleanFor(key, true);
}

/** `shouldShowComponent` is undefined until it has been read, which counts as not shown. */
export function useShowComponentWithKey(key: string) {
  const [shouldShowComponent, setShouldShowComponent] = useState<boolean>();
  useEffect(() => {
    // Ignores an answer that arrives after the key has changed or the component is gone.
    let isCurrent = true;
    getShowComponentBooleanFor(key).then((shouldShow) => isCurrent && setShouldShowComponent(shouldShow));
    return () => {
      isCurrent = false;
    };
  }, [key]);
  const hideComponent = async () => {
    // A failed write is caught in `setValueFor`, so the component is hidden anyway, but it appears
    // again when next read.
    await setShowComponentBooleanFor(key, false);
    setShouldShowComponent(false);
  };
  return { shouldShowComponent, hideComponent };
}
