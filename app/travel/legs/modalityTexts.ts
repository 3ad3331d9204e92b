import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import type { LegMode } from './LegMode';
import { modeWords } from './modeWords';
import { Submode } from './Submode';

const text = createTextWithBundle(modeWords);

const hasWord = (mode: string): mode is keyof typeof modeWords => Object.hasOwn(modeWords, mode);

/** The word for a mode or submode; undefined if it has none. */
export const getModalityText = (mode: string): string | undefined => (hasWord(mode) ? text(mode) : undefined);

export const getDisplayTextOfLegMode = (mode: LegMode): string => getModalityText(mode) ?? text('UNKNOWN');

/** Tells a bus that runs instead of a train from other buses. */
export const getModalityTextOrSubmodeText = (mode: LegMode, submode: Submode): string =>
  submode === Submode.RAIL_REPLACEMENT_BUS ? text(submode) : getDisplayTextOfLegMode(mode);
