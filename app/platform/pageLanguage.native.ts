import type { ViewProps } from 'react-native';

type Voice = Pick<ViewProps, 'accessibilityLanguage'>;

let voice: Voice = {};

/** Sets the language in which iPhones read texts aloud. Android always uses the phone's language. */
export function setPageLanguage(language: string): void {
  voice = { accessibilityLanguage: language === 'no' ? 'nb' : language };
}

/** Props for texts that are read aloud. Without them iPhones use the phone's language instead of the app's. */
export const getSpeechLanguageProps = (): Voice => voice;
