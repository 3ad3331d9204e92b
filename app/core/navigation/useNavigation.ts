import {
  type NavigationProp,
  type ParamListBase,
  useNavigation as useFrameworkNavigation,
} from '@react-navigation/native';

export type Navigation = NavigationProp<ParamListBase>;

/** The navigation object of the screen that calls it; name its targets by the route enumerations. */
export const useNavigation = (): Navigation => useFrameworkNavigation<Navigation>();
