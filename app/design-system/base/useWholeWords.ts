import { useState } from 'react';
import { Dimensions, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { getFontScale } from '../../platform/fontScale';
import { observeTextLines } from '../../platform/observeTextLines';

/** Letters at normal size. Shorter words fit even into half a card. */
const LONG = 10;
/** The same for texts that aren't enlarged: screens are designed for these, so only very long words are checked. */
const VERY_LONG = 15;
/** Minimum size compared to normal. If a word doesn't fit even then, it breaks and the text stays large. */
const LEAST = 0.75;

const BREAK = '\0';
/** Characters at which a line may break. */
const SEAMS = /[\s\u00AD\u200B/‐–—-]+/;
const ADDRESS = /[@:._]\w/;

/** The fraction of the longest broken word that fits into a line, from 0 to 1. */
export function getRoomForWords(lines: string[]): number {
  const parts = lines
    .join(BREAK)
    .split(SEAMS)
    .filter((word) => !ADDRESS.test(word))
    .map((word) => word.split(BREAK).filter(Boolean));
  return Math.min(1, ...parts.map(([first = '', ...rest]) => first.length / (first + rest.join('')).length || 1));
}

/**
 * Phones break a word that doesn't fit into a line, as in "Bestemo-r". This shrinks the text until the word fits.
 * Returns the scale, and props with which the text reports its lines.
 */
export function useWholeWords(words: string, largestGrowth = Number.POSITIVE_INFINITY) {
  const growth = Math.min(getFontScale(), largestGrowth);
  const longest = words.split(SEAMS).reduce((one, other) => (other.length > one.length ? other : one), '');
  // Only depends on the longest word, so that a countdown keeps its size.
  const getPlace = () => [longest, growth, Dimensions.get('window').width].join();
  const place = getPlace();
  const [fitted, setFitted] = useState({ place, size: 1, isTooLong: false });
  const { size, isTooLong } = fitted.place === place ? fitted : { size: 1, isTooLong: false };
  if (isTooLong || longest.length * growth < (growth > 1 ? LONG : VERY_LONG)) return { size: 1 };
  const fit = (lines: string[]) => {
    const newPlace = getPlace(); // read again, since turning the phone alone doesn't re-render
    const next = size < 1 && newPlace !== place ? 1 : size * getRoomForWords(lines);
    if (next * growth < LEAST) setFitted({ place: newPlace, size: 1, isTooLong: true });
    else if (next !== size) setFitted({ place: newPlace, size: next, isTooLong: false });
  };
  return { size, telling: observeTextLines(fit) };
}

export function shrinkText(style: StyleProp<TextStyle>, size: number): TextStyle {
  const { fontSize, lineHeight, ...others } = StyleSheet.flatten(style) ?? {};
  return {
    ...others,
    ...(fontSize && { fontSize: fontSize * size }),
    ...(lineHeight && { lineHeight: lineHeight * size }),
  };
}
