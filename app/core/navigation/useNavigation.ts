import {
  type NavigationProp,
  type ParamListBase,
  useNavigation as useFrameworkNavigation,
} from '@react-navigation/native';
import type { AppRoute } from './routes/AppRoute';

export interface Navigation extends Omit<NavigationProp<ParamListBase>, 'navigate'> {
  /** With `pop` it goes back to the screen where that is open further down. */
  navigate(route: AppRoute, params?: object, options?: { merge?: boolean; pop?: boolean }): void;
}

/** The navigation object of the screen that calls it. */
export const useNavigation = (): Navigation => useFrameworkNavigation<NavigationProp<ParamListBase>>();
