// One bundle for all these exports, because code shared between bundles would load at start-up.
export { ChangeLanguageScreen } from './settings/ChangeLanguageScreen';
export { ChangeRegionScreen } from './settings/ChangeRegionScreen';
export { MenuSettingsScreen } from './settings/MenuSettingsScreen';
