import { answerTexts } from './answerTexts.ts';

export type Language = 'no' | 'sv' | 'en';

const SPOKEN: Record<string, Language> = { no: 'no', nb: 'no', nn: 'no', sv: 'sv', en: 'en' };

/** The first language in the request's `Accept-Language` that the backend knows. */
export const readLanguage = (wishes = ''): Language =>
  wishes
    .split(',')
    .map((wish) => SPOKEN[wish.trim().slice(0, 2).toLowerCase()])
    .find((language) => language !== undefined) ?? 'no';

const patterns = Object.entries(answerTexts)
  .filter(([norwegian]) => norwegian.includes('{}'))
  .map(([norwegian, translations]) => {
    const fixed = norwegian.split('{}').map((part) => part.replace(/[.*+?^$()|[\]\\]/g, '\\$&'));
    return { pattern: new RegExp(`^${fixed.join('(.+)')}$`), translations };
  });

/** Translates the backend's own texts. Names and texts by travellers stay unchanged. */
export function translateText(text: string, language: Language): string {
  if (language === 'no') return text;
  if (Object.hasOwn(answerTexts, text)) return answerTexts[text]?.[language] ?? text;
  const items = text.split(', ');
  const translated = items.length > 1 ? items.map((item) => translateText(item, language)) : [];
  if (translated.length > 0 && translated.every((item, index) => item !== items[index])) return translated.join(', ');
  for (const { pattern, translations } of patterns) {
    const [, ...filled] = pattern.exec(text) ?? [];
    if (filled.length > 0) {
      return translations[language].replaceAll('{}', () => translateText(filled.shift() ?? '', language));
    }
  }
  return text;
}

/** Translates all texts of an answer into the traveller's language. */
export function translateAnswer(answer: unknown, language: Language): unknown {
  if (language === 'no') return answer;
  if (typeof answer === 'string') return translateText(answer, language);
  if (Array.isArray(answer)) return answer.map((item) => translateAnswer(item, language));
  if (typeof answer !== 'object' || answer === null) return answer;
  return Object.fromEntries(Object.entries(answer).map(([key, value]) => [key, translateAnswer(value, language)]));
}
