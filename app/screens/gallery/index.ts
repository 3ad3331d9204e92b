/*
 * Defers loading the gallery's navigator, and the screens it imports, through lazyScreen.
 */
import { lazyScreen } from '../../core/navigation/lazyScreen';

export const OrbelStack = lazyScreen(() => import('./OrbelStack'), 'OrbelStack');
