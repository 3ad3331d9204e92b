// One piece of code to load: what two pieces share would load with the app itself.
export { ChangeLanguageScreen } from './settings/ChangeLanguageScreen';
export { ChangeRegionScreen } from './settings/ChangeRegionScreen';
export { MenuSettingsScreen } from './settings/MenuSettingsScreen';
