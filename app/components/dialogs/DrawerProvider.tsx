import { createContext, type ReactNode, useContext } from 'react';

export interface DrawerContextValue {
  onClose: () => void;
}

const DrawerContext = createContext<DrawerContextValue | undefined>(undefined);

/** Tells what stands inside a sheet or a drawer how to close it. */
export const DrawerProvider = ({ children, onClose }: DrawerContextValue & { children?: ReactNode }) => (
  <DrawerContext value={{ onClose }}>{children}</DrawerContext>
);

export function useDrawer(): DrawerContextValue {
  const drawer = useContext(DrawerContext);
  if (!drawer) throw new Error('All calls to useDrawer must be within a DrawerProvider.');
  return drawer;
}
