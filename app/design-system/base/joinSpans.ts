import { Platform } from 'react-native';

/** Keeps "12:03–13:10" on one line; phones would break it after the dash. */
export const joinSpans = (text: string): string =>
  Platform.OS === 'web' ? text : text.replace(/(\d–)(?=\d)/g, '$1\uFEFF');
