import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { Platform } from 'react-native';
import { systemWindows } from '../../platform/systemWindows';

interface Layer {
  id: string;
  /** Resolves when the layer has disappeared. */
  gone: Promise<void>;
}

/** Milliseconds within which a phone shows a layer. It may never do so, if the layer's screen is hidden. */
const COMING = 500;

/** Layers that are shown or about to be. */
const shown = new Set<Layer>();

function enter(id: string): () => void {
  let tellGone = () => {};
  const gone = new Promise<void>((resolve) => {
    tellGone = resolve;
  });
  const layer = { id, gone };
  shown.add(layer);
  return () => {
    shown.delete(layer);
    tellGone();
  };
}

/** Ids of the layers around a component. */
export const ParentLayers = createContext<string[]>([]);

/** Whether the layer should be shown. Doesn't change while a system window covers the app. */
function useWhileUncovered(isVisible: boolean): boolean {
  const isCovered = useSyncExternalStore(systemWindows.subscribe, systemWindows.areThere, systemWindows.areThere);
  const [isWanted, setIsWanted] = useState(isVisible && !isCovered);
  if (isCovered || isWanted === isVisible) return isWanted;
  setIsWanted(isVisible);
  return isVisible;
}

/**
 * iOS can show a layer above its parent layers, but drops it if any other layer is still open or closing. So this waits
 * until the others are gone.
 */
export function useWaitForOtherLayers(isWantedByOwner: boolean) {
  const isVisible = useWhileUncovered(isWantedByOwner);
  const [hasTurn, setHasTurn] = useState(false);
  const id = useId();
  const path = [...use(ParentLayers), id];
  const getOthers = useEffectEvent(() => [...shown].filter((layer) => !path.includes(layer.id)));
  useEffect(() => {
    if (!isVisible) return;
    let isWanted = true;
    let leave = () => {};
    const show = () => {
      if (!isWanted) return;
      const others = getOthers();
      if (others.length > 0) {
        Promise.all(others.map(({ gone }) => gone)).then(show);
        return;
      }
      // Reserve the turn at once: other layers may have waited as well and check before iOS shows this one.
      leave = enter(id);
      setTimeout(leave, COMING);
      setHasTurn(true);
    };
    show();
    return () => {
      isWanted = false;
      leave();
      setHasTurn(false);
    };
  }, [isVisible, id]);
  return { isShown: isVisible && (hasTurn || Platform.OS !== 'ios'), id, path };
}

/**
 * Makes other layers wait while this one closes. Call the returned function when the phone shows this layer, to make
 * them wait from then on. That may never happen, if its screen is in a hidden tab.
 */
export function useBlockOtherLayers(id: string, { isMounted, isLeaving }: { isMounted: boolean; isLeaving: boolean }) {
  const leave = useRef<() => void>(undefined);
  const hold = () => {
    leave.current ??= enter(id);
  };
  const holdLeaving = useEffectEvent(hold);
  // A layout effect, since the next layer checks for others in an ordinary effect.
  useLayoutEffect(() => {
    if (isLeaving) holdLeaving();
  }, [isLeaving]);
  useLayoutEffect(() => {
    if (!isMounted) return;
    return () => {
      leave.current?.();
      leave.current = undefined;
    };
  }, [isMounted]);
  return hold;
}
