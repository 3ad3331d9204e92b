import { createContext, type ReactNode, useContext } from 'react';
import type { TextStyle } from 'react-native';

export interface DrawerContextValue {
  onClose: () => void;
  textAlign: TextStyle['textAlign'];
}

const DrawerContext = createContext<DrawerContextValue | undefined>(undefined);

/** Tells the content of a sheet or drawer how to close it, and how to align its header. */
export const DrawerProvider = ({ children, onClose, textAlign }: DrawerContextValue & { children?: ReactNode }) => (
  <DrawerContext value={{ onClose, textAlign }}>{children}</DrawerContext>
);

export function useDrawer(): DrawerContextValue {
  const drawer = useContext(DrawerContext);
  if (!drawer) throw new Error('All calls to useDrawer must be within a DrawerProvider.');
  return drawer;
}
