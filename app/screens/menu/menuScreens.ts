import { lazyScreen } from '../../core/navigation/lazyScreen';

const load = () => import('./settingsScreens');

export const ChangeLanguageScreen = lazyScreen(load, 'ChangeLanguageScreen');
export const ChangeRegionScreen = lazyScreen(load, 'ChangeRegionScreen');
export const MenuSettingsScreen = lazyScreen(load, 'MenuSettingsScreen');
