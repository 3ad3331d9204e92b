import { lazyScreen } from '../../core/navigation/lazyScreen';

export { getMenuTitle } from './getMenuTitle';
export * from './menuScreens';
export const MenuStack = lazyScreen(() => import('./MenuStack'), 'MenuStack');
