import {
  type NavigationProp,
  type ParamListBase,
  useNavigation as useFrameworkNavigation,
} from '@react-navigation/native';
import type { AppRoute } from './routes/AppRoute';

export interface Navigation extends Omit<NavigationProp<ParamListBase>, 'navigate'> {
  /** With `pop`, returns to the screen if it is already open further down. */
  navigate(route: AppRoute, params?: object, options?: { merge?: boolean; pop?: boolean }): void;
}

export const useNavigation = (): Navigation => useFrameworkNavigation<NavigationProp<ParamListBase>>();
