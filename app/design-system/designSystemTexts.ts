/*
 * Builds the texts that the design system's own components show or read aloud, in four bundles.
 * Common words are taken from the shared lists, so that a button says the same here as elsewhere;
 * the rest is written out in Norwegian, Swedish and English.
 */
import { buttonWords } from '../core/texts/buttonWords';
import { createTextWithBundle } from '../core/texts/createTextWithBundle';
import { requestWords } from '../core/texts/requestWords';

export const loaderText = createTextWithBundle({ loading: requestWords.loading });

export const buttonTexts = createTextWithBundle({
  close_button: buttonWords.close,
  back_button: buttonWords.back,
  loading: requestWords.loading,
});

export const toastTexts = createTextWithBundle({ close: buttonWords.close });

/**
 * Keys differ from the shared names in places: `accessibility_label_add` is the shared `add_one`,
 * so renaming one side leaves the other as it is.
 */
export const designSystemTexts = createTextWithBundle({
  close: buttonWords.close,
  nudge_accessibility_hint: {
    no: 'Hele hintet er klikkbart og vil lukke seg ved klikk',
    sv: 'Hela tipset är klickbart och kommer att stängas vid klick.',
    en: 'The hint is pressable, and will disappear when pressed',
  },
  reset_field_button_accessibility: {
    no: 'Tøm søkefeltet',
    sv: 'Töm sökfältet',
    en: 'Empty the search field',
  },
  next: buttonWords.next,
  done: buttonWords.done,
  accessibility_label_add: buttonWords.add_one,
  accessibility_label_remove: buttonWords.remove_one,
  expanded: { no: 'Utvidet', sv: 'Utökad', en: 'Expanded' },
  collapsed: { no: 'Kollapset', sv: 'Kollapsad', en: 'Collapsed' },
  show_more: { no: 'Vis mer', sv: 'Visa mer', en: 'Show more' },
  show_less: { no: 'Vis mindre', sv: 'Visa mindre', en: 'Show less' },
});
