import { createContext, type ReactNode, useContext } from 'react';
import { type Theme, theme } from './theme';

const ThemeContext = createContext<Theme>(theme);

export function OrbelProvider({ children }: { children?: ReactNode }) {
  return <ThemeContext.Provider value={theme}>{children}</ThemeContext.Provider>;
}

export function useTheme(): Theme {
  return useContext(ThemeContext);
}
