import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { createSimpleStateStore } from '../session/createSimpleStateStore';

interface Layer {
  goBack(): void;
}

/** The topmost last. */
const openLayers = createSimpleStateStore<Layer[]>([], 'phone');

/** `onBackButtonPress` is the layer's way back; without one it stays until its owner closes it. */
export function useCountAsOpenLayer(isOpen: boolean, onBackButtonPress: (() => void) | undefined): void {
  const goBack = useEffectEvent(() => onBackButtonPress?.());
  useEffect(() => {
    if (!isOpen) return;
    const layer = { goBack: () => goBack() };
    openLayers.set((layers) => [...layers, layer]);
    return () => openLayers.set((layers) => layers.filter((other) => other !== layer));
  }, [isOpen]);
}

/** Makes way for a screen that something outside the app has asked for: it would open behind what lies on top. */
export function closeLayers(): void {
  for (const layer of openLayers.get().toReversed()) layer.goBack();
}

/** Whether a dialog, drawer or modal covers the screen: nothing should come up by itself before it is closed. */
export const isScreenCovered = (): boolean => openLayers.get().length > 0;

export const useIsScreenCovered = (): boolean =>
  useSyncExternalStore(openLayers.subscribe, isScreenCovered, isScreenCovered);
