import { useState } from 'react';
import { Dimensions, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { getFontScale } from '../../platform/fontScale';
import { watchLines } from '../../platform/watchLines';

/** In letters of the usual size: a shorter word has room even in half a card. */
const LONG = 10;
/** The same for whoever hasn't made the letters larger: screens are drawn for them, so only the longest words are looked at. */
const VERY_LONG = 15;
/** Of the usual size. Where a word has no room even so, it breaks, and its text stays large. */
const LEAST = 0.75;

const BREAK = '\0';
/** Where a line may end. */
const SEAMS = /[\s\u00AD\u200B/‐–—-]+/;
const ADDRESS = /[@:._]\w/;

/** How much of its longest word a line has room for, from 0 to 1. */
export function getRoomForWords(lines: string[]): number {
  const parts = lines
    .join(BREAK)
    .split(SEAMS)
    .filter((word) => !ADDRESS.test(word))
    .map((word) => word.split(BREAK).filter(Boolean));
  return Math.min(1, ...parts.map(([first = '', ...rest]) => first.length / (first + rest.join('')).length || 1));
}

/**
 * Phones end a line in the midst of a word that has no room in it, as in "Bestemo-r". Its text then gets smaller, so far
 * that the word fits: gives to which part of its size, and what the text needs to tell of its lines.
 */
export function useWholeWords(words: string, largestGrowth = Number.POSITIVE_INFINITY) {
  const growth = Math.min(getFontScale(), largestGrowth);
  const longest = words.split(SEAMS).reduce((one, other) => (other.length > one.length ? other : one), '');
  // Not for all words: a text that counts down keeps its size.
  const getPlace = () => [longest, growth, Dimensions.get('window').width].join();
  const place = getPlace();
  const [fitted, setFitted] = useState({ place, size: 1, isTooLong: false });
  const { size, isTooLong } = fitted.place === place ? fitted : { size: 1, isTooLong: false };
  if (isTooLong || longest.length * growth < (growth > 1 ? LONG : VERY_LONG)) return { size: 1 };
  const fit = (lines: string[]) => {
    const newPlace = getPlace(); // nothing is drawn anew only because the phone was turned
    const next = size < 1 && newPlace !== place ? 1 : size * getRoomForWords(lines);
    if (next * growth < LEAST) setFitted({ place: newPlace, size: 1, isTooLong: true });
    else if (next !== size) setFitted({ place: newPlace, size: next, isTooLong: false });
  };
  return { size, telling: watchLines(fit) };
}

/** A text's look with smaller letters. */
export function shrinkText(style: StyleProp<TextStyle>, size: number): TextStyle {
  const { fontSize, lineHeight, ...others } = StyleSheet.flatten(style) ?? {};
  return {
    ...others,
    ...(fontSize && { fontSize: fontSize * size }),
    ...(lineHeight && { lineHeight: lineHeight * size }),
  };
}
