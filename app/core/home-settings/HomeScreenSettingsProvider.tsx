import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { homeScreenSettingsEvents } from './homeScreenSettingsEvents';
import {
  getHomeScreenUserSettings,
  initialSettingsState,
  type SettingsState,
  setHomeScreenUserSettings,
} from './SettingsState';
import { HomeScreenSettingsContext } from './useHomeScreenSettingsContext';

/** Keeps the traveller's choice for all screens and beyond the run of the app. */
export function HomeScreenSettingsProvider({ children }: { children?: ReactNode }) {
  const [settingsState, setSettingsState] = useState(initialSettingsState);
  const isChanged = useRef(false);
  useEffect(() => {
    // A choice made before the stored one has arrived is the newer one.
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
