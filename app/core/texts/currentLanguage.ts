/*
 * Keeps the current language in a module variable and passes each change on to dates, the page and
 * a feature call. Nothing subscribes to the variable.
 */
import moment from 'moment-timezone';
import 'moment/locale/nb';
import 'moment/locale/sv';
import { setPageLanguage } from '../../platform/pageLanguage';
import { featureCalls } from '../featureCalls';
import { Language } from './Language';

/**
 * Undefined until `setLanguage` is called; until then `getLanguage` gives Norwegian.
 */
let currentLanguage: Language | undefined;

export const getLanguage = (): Language => currentLanguage ?? Language.Norwegian;

/** Sets the language of texts and dates. Screens already rendered change at their next render. */
export function setLanguage(language: Language): void {
  // Moment names its Norwegian locale 'nb', not 'no'. English is built in and needs no import.
  moment.locale(language === Language.Swedish || language === Language.English ? language : 'nb');
  currentLanguage = language;
  setPageLanguage(language);
  featureCalls.setMoengageLanguage(language);
}

export const isUsingNorwegianLanguage = () => getLanguage() === Language.Norwegian;
export const isUsingSwedishLanguage = () => getLanguage() === Language.Swedish;
export const isUsingEnglishLanguage = () => getLanguage() === Language.English;
