import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { createSimpleStateStore } from '../session/createSimpleStateStore';

interface Layer {
  goBack(): void;
}

/** Open dialogs, drawers and modals; the topmost is last. */
const openLayers = createSimpleStateStore<Layer[]>([], 'phone');

/** Registers an open layer. `onBackButtonPress` closes it; without one it stays open until its owner closes it. */
export function useCountAsOpenLayer(isOpen: boolean, onBackButtonPress: (() => void) | undefined): void {
  const goBack = useEffectEvent(() => onBackButtonPress?.());
  useEffect(() => {
    if (!isOpen) return;
    const layer = { goBack: () => goBack() };
    openLayers.set((layers) => [...layers, layer]);
    return () => openLayers.set((layers) => layers.filter((other) => other !== layer));
  }, [isOpen]);
}

/** Closes all layers, because a screen opened by a link would lie behind them. */
export function closeLayers(): void {
  for (const layer of openLayers.get().toReversed()) layer.goBack();
}

/** Whether a dialog, drawer or modal covers the screen. Nothing should pop up by itself until it is closed. */
export const isScreenCovered = (): boolean => openLayers.get().length > 0;

export const useIsScreenCovered = (): boolean =>
  useSyncExternalStore(openLayers.subscribe, isScreenCovered, isScreenCovered);
