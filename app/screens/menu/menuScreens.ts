import { notBuilt } from '../../components/notBuilt';
import { lazyScreen } from '../../core/navigation/lazyScreen';

export const ChangeLanguageScreen = lazyScreen(() => import('./settings/ChangeLanguageScreen'), 'ChangeLanguageScreen');
export const ChangeRegionScreen = lazyScreen(() => import('./settings/ChangeRegionScreen'), 'ChangeRegionScreen');
export const MenuSettingsScreen = lazyScreen(() => import('./settings/MenuSettingsScreen'), 'MenuSettingsScreen');
export const DeveloperStack = notBuilt('DeveloperStack');
