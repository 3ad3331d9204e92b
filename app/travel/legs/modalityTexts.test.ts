/*
 * Checks the words for modes, submodes and platforms in several languages, including what happens
 * to a mode that has no word.
 */
import { setLanguage } from '../../core/texts/currentLanguage';
import { Language } from '../../core/texts/Language';
import { getDisplayTextForDeparturePlatform } from './getDisplayTextForDeparturePlatform';
import { getDisplayTextOfLegMode, getModalityText, getModalityTextOrSubmodeText } from './modalityTexts';

// The language is shared by all tests in the file, so it is set back after each one.
afterEach(() => setLanguage(Language.Norwegian));

test('names modes of transport, even unknown ones', () => {
  setLanguage(Language.English);
  expect([getModalityText('AIRPLANE'), getDisplayTextOfLegMode('AIRPLANE')]).toEqual(['Airplane', 'Airplane']);
  // "NONE" has no word, and "toString" is only inherited by the table of words, so both give
  // undefined.
  expect([getModalityText('CAR'), getModalityText('NONE'), getModalityText('toString')]).toEqual([
    ...['Car', undefined, undefined],
  ]);
  // The cast lets a mode outside the type through, to reach the fallback to the word for UNKNOWN.
  expect(getDisplayTextOfLegMode('HOVERCRAFT' as 'BUS')).toBe('Unknown mode of transport');
});

test('names a rail replacement bus differently from other buses', () => {
  setLanguage(Language.Swedish);
  // A submode of NONE leaves the word to the mode, while RAIL_REPLACEMENT_BUS overrides it.
  const texts = (['NONE', 'RAIL_REPLACEMENT_BUS'] as const).map((one) => getModalityTextOrSubmodeText('BUS', one));
  expect([...texts, getModalityText('RAIL_REPLACEMENT_BUS')]).toEqual(['Buss', 'Buss för tåg', 'Buss för tåg']);
});

test('trains have a track, all others a platform', () => {
  setLanguage(Language.English);
  expect(getDisplayTextForDeparturePlatform('TRAIN', '4')).toBe('Track 4');
  expect(getDisplayTextForDeparturePlatform('BUS', 'B')).toBe('Platform B');
});
