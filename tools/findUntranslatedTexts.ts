/** Names of props whose text is shown or read aloud. */
const NAMES = '\\w*(?:title|label|text|header|heading|placeholder|hint|message|description|caption)';
const IN_PROPERTY = new RegExp(`\\b${NAMES}(?:=\\{?|: )(?:[^'"\`{};,()]*[?:|] )?(['"\`])(.*?)\\1`, 'gi');
const IN_VALUE = /[>}]\s*\{(?:[^'"`{}<>()]*[?|&:] )?(['"`])(.*?)\1/g;
/** Text between tags, or between a tag and a value. The excluded characters keep out code that looks similar. */
const BETWEEN_TAGS = />([^<>{}]*)<\/|<\w+(?:\s(?:[^<>]|=>)*)?>([^<>{}=;:|?()[\]]*)\{|\}([^<>{}=;:|?()[\]]*)<\/\w/g;
/** Removes inserted values. If a value contains braces itself, the rest of the text is removed as well. */
const VALUES = /\$\{[^{}]*\}|\$\{.*/g;
const SAME_IN_EACH_LANGUAGE = /\b(OK|Via|Vipps|Norrtåg|Voice of Norway)\b/g;

/** Finds texts that exist in one language only. Missing languages in `createTextWithBundle` are type errors already. */
export function findUntranslatedTexts(code: string): string[] {
  const found = [...code.matchAll(BETWEEN_TAGS)].map(([, ...texts]) => texts.join(''));
  for (const [, quote, text = ''] of [...code.matchAll(IN_PROPERTY), ...code.matchAll(IN_VALUE)]) {
    const words = text.replace(VALUES, '');
    // Other quoted texts are keys and event names, such as 'valid_until'.
    if (quote === '`' || /^\p{Lu}\p{Ll}+$|\s|[^ -~]/u.test(words)) found.push(words);
  }
  return found.map((text) => text.trim()).filter((text) => /\p{L}{2}/u.test(text.replace(SAME_IN_EACH_LANGUAGE, '')));
}
