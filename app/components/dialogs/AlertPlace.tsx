import { createContext, type ReactNode, use, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { createSimpleStateStore } from '../../core/session/createSimpleStateStore';
import { useIsScreenInFront } from '../../platform/useIsScreenInFront';

/** The app's alert. It lies in a layer itself, so that layers can't know it. */
const AlertToDraw = createContext<ReactNode>(null);

/** Of the open layers, the topmost last. */
const places = createSimpleStateStore<string[]>([], 'phone');

const useTopPlace = () => useSyncExternalStore(places.subscribe, () => places.get().at(-1));

/**
 * Where a layer draws the alert while it is the topmost one: drawn further below, it would lie behind what it is about, out of
 * reach.
 */
export function AlertPlace({ isOpen }: { isOpen: boolean }) {
  const alert = use(AlertToDraw);
  const id = useId();
  const isInSight = useIsInSight(isOpen);
  const isPlace = isInSight && alert !== null;
  useLayoutEffect(() => {
    if (!isPlace) return;
    places.set((others) => [...others, id]);
    return () => places.set((all) => all.filter((one) => one !== id));
  }, [isPlace, id]);
  return useTopPlace() === id ? <AlertToDraw value={null}>{alert}</AlertToDraw> : null;
}

/** Phones show no layer of a screen that another one covers, and only iPhones keep one there that they have shown before. */
function useIsInSight(isOpen: boolean): boolean {
  const isInFront = useIsScreenInFront();
  const [wasSeen, setWasSeen] = useState(false);
  const isSeen = isOpen && (isInFront || Platform.OS === 'web' || (Platform.OS === 'ios' && wasSeen));
  if (isSeen !== wasSeen) setWasSeen(isSeen);
  return isSeen;
}

interface AlertProviderProps {
  alert: ReactNode;
  children: ReactNode;
}

/** Lets the layers of the app draw its alert, and draws it over the screen when none is open. */
export function AlertProvider({ alert, children }: AlertProviderProps) {
  const hasLayer = useTopPlace() !== undefined;
  return (
    <>
      <AlertToDraw value={alert}>{children}</AlertToDraw>
      {hasLayer ? null : alert}
    </>
  );
}
