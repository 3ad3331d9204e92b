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
  accessibility_decrease_time: { no: 'reduser tiden med', sv: 'minska', en: 'decrease time with ' },
  accessibility_increase_time: { no: 'øk tiden med ', sv: 'öka tiden med', en: 'increase time with' },
  one_minute: { no: 'ett minutt', sv: 'en minut', en: 'one minute' },
  minutes: { no: 'minutter', sv: 'minuter', en: 'minutes' },
  hour_field: { no: 'time', sv: 'timme', en: 'hour' },
  minute_field: { no: 'minutt', sv: 'minut', en: 'minute' },
  next: { no: 'Neste', sv: 'Nästa', en: 'Next' },
  done: { no: 'Ferdig', sv: 'Klar', en: 'Done' },
  skip_to_next: { no: 'Bytt til neste', sv: 'Hoppa till nästa', en: 'Skip to next' },
  skip_to_previous: { no: 'Bytt til forrige', sv: 'Hoppa till föregående', en: 'Skip to previous' },
  jump_forward_15_sec: {
    no: 'Hopp 15 sekunder fremover',
    sv: 'Hoppa 15 sekunder framåt',
    en: 'Jump 15 seconds forward',
  },
  jump_backwards_15_sec: {
    no: 'Hopp 15 sekunder tilbake',
    sv: 'Hoppa 15 sekunder bakåt',
    en: 'Jump 15 seconds backward',
  },
  accessibility_label_add: { no: 'Legg til en', sv: 'Lägg till en', en: 'Add one' },
  accessibility_label_remove: { no: 'Fjern en', sv: 'Ta bort en', en: 'Remove one' },
  play_audio: { no: 'Spill av', sv: 'Spela', en: 'Play' },
  pause_audio: { no: 'Sett på pause', sv: 'Slå på paus', en: 'Pause' },
  expanded: { no: 'Utvidet', sv: 'Utökad', en: 'Expanded' },
  collapsed: { no: 'Kollapset', sv: 'Kollapsad', en: 'Collapsed' },
});
