import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { homeScreenSettingsEvents } from './homeScreenSettingsEvents';
import {
  getHomeScreenUserSettings,
  initialSettingsState,
  type SettingsState,
  setHomeScreenUserSettings,
} from './SettingsState';
import { HomeScreenSettingsContext } from './useHomeScreenSettingsContext';

/** Shares the traveller's choice with all screens and stores it for the next start. */
export function HomeScreenSettingsProvider({ children }: { children?: ReactNode }) {
  const [settingsState, setSettingsState] = useState(initialSettingsState);
  const isChanged = useRef(false);
  useEffect(() => {
    // If the traveller has already changed something, the stored choice is outdated.
    getHomeScreenUserSettings().then((stored) => isChanged.current || setSettingsState(stored));
  }, []);
  const context = useMemo(
    () => ({
      settingsState,
      changeSettings: (settings: SettingsState) => {
        isChanged.current = true;
        homeScreenSettingsEvents.HBO_SETTINGS_CHANGED();
        setSettingsState(settings);
        setHomeScreenUserSettings(settings);
      },
    }),
    [settingsState],
  );
  return <HomeScreenSettingsContext value={context}>{children}</HomeScreenSettingsContext>;
}
