import { useEffect, useSyncExternalStore } from 'react';
import { createSimpleStateStore } from '../../core/session/createSimpleStateStore';

const openLayers = createSimpleStateStore(0);

export function useCountAsOpenLayer(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return;
    openLayers.set((count) => count + 1);
    return () => openLayers.set((count) => count - 1);
  }, [isOpen]);
}

/** Whether a dialog, drawer or modal covers the screen: nothing should come up by itself before it is closed. */
export const useIsScreenCovered = (): boolean =>
  useSyncExternalStore(openLayers.subscribe, openLayers.get, openLayers.get) > 0;
