import type { ViewProps } from 'react-native';

type Voice = Pick<ViewProps, 'accessibilityLanguage'>;

let voice: Voice = {};

/** Android reads all apps in the phone's language. */
export function setPageLanguage(language: string): void {
  voice = { accessibilityLanguage: language === 'no' ? 'nb' : language };
}

/** For whatever is read out: iPhones use the phone's language where none is named, whatever the app's. */
export const getVoice = (): Voice => voice;
