import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageProps {
  url: string;
  /** What screen readers call the page in a browser. */
  title: string;
  style?: StyleProp<ViewStyle>;
}
