import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { getLanguage } from './currentLanguage';
import type { Language } from './Language';

/** A text, or a function that inserts values into one. */
// biome-ignore lint/suspicious/noExplicitAny: each text function has arguments of its own
type TextOrFunction = string | ((...values: any[]) => string);
type Translation = Record<Language, TextOrFunction>;
export type TextBundle = Record<string, Translation>;

export function getStringFromTranslation<Entry extends Translation>(entry: Entry): Entry[Language] {
  return entry[getLanguage()];
}

/** Returns the lookup function of a text bundle: `text('save')` gives the text in the current language. */
export function createTextWithBundle<Bundle extends TextBundle>(bundle: Bundle) {
  return <Key extends keyof Bundle & string>(key: Key): Widened<Bundle[Key][Language]> => {
    const entry = bundle[key];
    if (entry) return getStringFromTranslation(entry) as Widened<Bundle[Key][Language]>;
    const textBundleKeys = Object.keys(bundle).slice(20);
    remoteLogger.warn(LogSource.APP_GENERAL, 'Missing text in textBundle', { key, textBundleKeys });
    return '' as Widened<Bundle[Key][Language]>;
  };
}

type Widened<Text> = Text extends string ? string : Text;
