export { HomeScreen } from './HomeScreen';
export { HomeScreenSettingsProvider } from './settings/HomeScreenSettingsProvider';
