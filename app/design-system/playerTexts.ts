import { createTextWithBundle } from '../core/texts/createTextWithBundle';

/** Labels of a sound player's buttons. */
export const playerTexts = createTextWithBundle({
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
  play_audio: { no: 'Spill av', sv: 'Spela', en: 'Play' },
  pause_audio: { no: 'Sett på pause', sv: 'Slå på paus', en: 'Pause' },
});
