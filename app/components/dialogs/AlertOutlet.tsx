import { createContext, type ReactNode, use, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { createSimpleStateStore } from '../../core/session/createSimpleStateStore';
import { useIsScreenInFront } from '../../platform/useIsScreenInFront';

/** The app's alert, or null inside the alert itself: it is shown in a modal layer, which must not show it again. */
const AlertToDraw = createContext<ReactNode>(null);

/** Ids of the open layers that can show the alert. The topmost is last. */
const places = createSimpleStateStore<string[]>([], 'phone');

const useTopPlace = () => useSyncExternalStore(places.subscribe, () => places.get().at(-1));

/** Shows the alert in the topmost layer. In a lower one it would be hidden by the layers above. */
export function AlertOutlet({ isOpen }: { isOpen: boolean }) {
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

/** Phones don't show layers of a covered screen, except that iPhones keep those already shown. */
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

/** Provides the alert to all layers, and shows it above the screen if no layer is open. */
export function AlertProvider({ alert, children }: AlertProviderProps) {
  const hasLayer = useTopPlace() !== undefined;
  return (
    <>
      <AlertToDraw value={alert}>{children}</AlertToDraw>
      {hasLayer ? null : alert}
    </>
  );
}
