/** Which sections the home screen shows. */
export interface SettingsState {
  isMyPlacesVisible: boolean;
}

const initialSettingsState: SettingsState = { isMyPlacesVisible: true };

/** Every section shows until the traveller can choose. */
export const useHomeScreenSettingsContext = () => ({ settingsState: initialSettingsState });
