import { createContext, useContext } from 'react';
import type { SettingsState } from './SettingsState';

interface HomeScreenSettings {
  settingsState: SettingsState;
  changeSettings: (settings: SettingsState) => void;
}

export const HomeScreenSettingsContext = createContext<HomeScreenSettings | undefined>(undefined);

export function useHomeScreenSettingsContext(): HomeScreenSettings {
  const settings = useContext(HomeScreenSettingsContext);
  if (settings) return settings;
  throw new Error('useHomeScreenSettingsContext must be used within an HomeScreenSettingsContextProvider');
}
