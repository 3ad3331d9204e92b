import { createTextWithBundle } from '../core/texts/createTextWithBundle';

export const loaderText = createTextWithBundle({ loading: { no: 'Laster', sv: 'Laddar', en: 'Loading' } });

export const buttonTexts = createTextWithBundle({
  close_button: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
  back_button: { no: 'Tilbake', sv: 'Tillbaka', en: 'Back' },
  loading: { no: 'Laster', sv: 'Laddar', en: 'Loading' },
});

export const toastTexts = createTextWithBundle({ close: { no: 'Lukk', sv: 'Stäng', en: 'Close' } });

export const designSystemTexts = createTextWithBundle({
  close: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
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
  next: { no: 'Neste', sv: 'Nästa', en: 'Next' },
  done: { no: 'Ferdig', sv: 'Klar', en: 'Done' },
  accessibility_label_add: { no: 'Legg til en', sv: 'Lägg till en', en: 'Add one' },
  accessibility_label_remove: { no: 'Fjern en', sv: 'Ta bort en', en: 'Remove one' },
  expanded: { no: 'Utvidet', sv: 'Utökad', en: 'Expanded' },
  collapsed: { no: 'Kollapset', sv: 'Kollapsad', en: 'Collapsed' },
  show_more: { no: 'Vis mer', sv: 'Visa mer', en: 'Show more' },
  show_less: { no: 'Vis mindre', sv: 'Visa mindre', en: 'Show less' },
});
