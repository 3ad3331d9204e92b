import { AppRegion } from '../../../core/texts/AppRegion';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { changeRegionTexts } from './changeRegionTexts';

const languageNameTexts = createTextWithBundle({
  no: { no: 'norsk', sv: 'norska', en: 'Norwegian' },
  en: { no: 'engelsk', sv: 'engelska', en: 'English' },
  sv: { no: 'svensk', sv: 'svenska', en: 'Swedish' },
});

/** The name of a language in the current one. */
export function getLanguageName(code: string): string {
  if (code === 'no' || code === 'nb' || code === 'nn') return languageNameTexts('no');
  return languageNameTexts(code === 'sv' ? 'sv' : 'en');
}

export function getRegionTextFromRegion(region?: string): string {
  return region === AppRegion.Norway || region === AppRegion.Sweden ? changeRegionTexts(region) : '';
}
