/** A property with such a name shows its words, or has them read aloud. */
const NAMES = '\\w*(?:title|label|text|header|heading|placeholder|hint|message|description|caption)';
const IN_PROPERTY = new RegExp(`\\b${NAMES}(?:=\\{?|: )(?:[^'"\`{};,()]*[?:|] )?(['"\`])(.*?)\\1`, 'gi');
const IN_VALUE = /[>}]\s*\{(?:[^'"`{}<>()]*[?|&:] )?(['"`])(.*?)\1/g;
/** Between tags, or between a tag and a value. What looks like that in code has one of these signs. */
const BETWEEN_TAGS = />([^<>{}]*)<\/|<\w+(?:\s(?:[^<>]|=>)*)?>([^<>{}=;:|?()[\]]*)\{|\}([^<>{}=;:|?()[\]]*)<\/\w/g;
/** The rest of a text in which a value holds braces of its own goes, too. */
const VALUES = /\$\{[^{}]*\}|\$\{.*/g;
const SAME_IN_EACH_LANGUAGE = /\b(OK|Via|Vipps|Norrtåg|Voice of Norway)\b/g;

/** The words that a file shows in one language only. A text that lacks a language is a type error: `createTextWithBundle`. */
export function findUntranslatedTexts(code: string): string[] {
  const found = [...code.matchAll(BETWEEN_TAGS)].map(([, ...texts]) => texts.join(''));
  for (const [, quote, text = ''] of [...code.matchAll(IN_PROPERTY), ...code.matchAll(IN_VALUE)]) {
    const words = text.replace(VALUES, '');
    // Other texts in quotes are the names of texts and events, such as 'valid_until'.
    if (quote === '`' || /^\p{Lu}\p{Ll}+$|\s|[^ -~]/u.test(words)) found.push(words);
  }
  return found.map((text) => text.trim()).filter((text) => /\p{L}{2}/u.test(text.replace(SAME_IN_EACH_LANGUAGE, '')));
}
