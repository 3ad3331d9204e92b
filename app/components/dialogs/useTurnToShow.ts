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
import { windowsOverApp } from '../../platform/windowsOverApp';

interface Layer {
  id: string;
  /** Settles when the layer has gone. */
  gone: Promise<void>;
}

/** Milliseconds in which a phone shows a layer, if it does: its screen can lie out of sight. */
const COMING = 500;

/** What the phone shows, or is about to. */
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

/** The layers in which something is drawn. */
export const LayersAround = createContext<string[]>([]);

/** What the owner wants, as it was before something else than the app came to lie on top. */
function useWhileUncovered(isVisible: boolean): boolean {
  const isCovered = useSyncExternalStore(windowsOverApp.subscribe, windowsOverApp.areThere, windowsOverApp.areThere);
  const [isWanted, setIsWanted] = useState(isVisible && !isCovered);
  if (isCovered || isWanted === isVisible) return isWanted;
  setIsWanted(isVisible);
  return isVisible;
}

/**
 * iOS presents a layer on top of those around it, but never beside another one, not even while that goes away, and doesn't make
 * up for it: the next one has to wait.
 */
export function useTurnToShow(isWantedByOwner: boolean) {
  const isVisible = useWhileUncovered(isWantedByOwner);
  const [hasTurn, setHasTurn] = useState(false);
  const id = useId();
  const path = [...use(LayersAround), id];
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
      // Others may have waited for the same, and ask before the phone shows this one.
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
 * Has other layers wait for this one while it leaves, and from the call of what it gives: when the phone shows it. That may be
 * never, as its screen can lie in a tab out of sight.
 */
export function useHoldTurn(id: string, { isMounted, isLeaving }: { isMounted: boolean; isLeaving: boolean }) {
  const leave = useRef<() => void>(undefined);
  const hold = () => {
    leave.current ??= enter(id);
  };
  const holdLeaving = useEffectEvent(hold);
  // Before effects, in which the next layer looks for others.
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
