import { AppRegion } from '../../../core/texts/AppRegion';
import { languageNameTexts } from './changeLanguageTexts';
import { changeRegionTexts } from './changeRegionTexts';

/** The name of a language in the current language. */
export function getLanguageName(code: string): string {
  if (code === 'no' || code === 'nb' || code === 'nn') return languageNameTexts('no');
  return languageNameTexts(code === 'sv' ? 'sv' : 'en');
}

export function getRegionTextFromRegion(region?: string): string {
  return region === AppRegion.Norway || region === AppRegion.Sweden ? changeRegionTexts(region) : '';
}
