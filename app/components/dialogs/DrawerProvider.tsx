import { createContext, type ReactNode, useContext } from 'react';
import type { TextStyle } from 'react-native';

export interface DrawerContextValue {
  onClose: () => void;
  textAlign: TextStyle['textAlign'];
}

const DrawerContext = createContext<DrawerContextValue | undefined>(undefined);

/** Tells what stands inside a sheet or a drawer how to close it and how its header is aligned. */
export const DrawerProvider = ({ children, onClose, textAlign }: DrawerContextValue & { children?: ReactNode }) => (
  <DrawerContext value={{ onClose, textAlign }}>{children}</DrawerContext>
);

export function useDrawer(): DrawerContextValue {
  const drawer = useContext(DrawerContext);
  if (!drawer) throw new Error('All calls to useDrawer must be within a DrawerProvider.');
  return drawer;
}
