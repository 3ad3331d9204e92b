import { notBuilt } from '../../components/notBuilt';
import { lazyScreen } from '../../core/navigation/lazyScreen';

export const ChangeLanguageScreen = lazyScreen(() => import('./ChangeLanguageScreen'), 'ChangeLanguageScreen');
export const ChangeRegionScreen = lazyScreen(() => import('./ChangeRegionScreen'), 'ChangeRegionScreen');
export const MenuStack = notBuilt('MenuStack');
export const MenuSettingsScreen = notBuilt('MenuSettingsScreen');
export const DeveloperStack = notBuilt('DeveloperStack');
export const HelpAndContactScreen = notBuilt('HelpAndContactScreen');
/** Asks for cookie consents; until it is built, none is given. */
export const CookieDrawer = () => null;
