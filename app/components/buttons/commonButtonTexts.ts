import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** What buttons say all over the app. A feature's own texts name these instead of repeating them. */
export const buttonWords = {
  close: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
  continue: { no: 'Fortsett', sv: 'Fortsätt', en: 'Continue' },
  cancel: { no: 'Avbryt', sv: 'Avbryt', en: 'Cancel' },
  change: { no: 'Endre', sv: 'Ändra', en: 'Change' },
  confirm: { no: 'Bekreft', sv: 'Bekräfta', en: 'Confirm' },
  ok: { no: 'OK', sv: 'OK', en: 'OK' },
  save: { no: 'Lagre', sv: 'Spara', en: 'Save' },
  add: { no: 'Legg til', sv: 'Lägg till', en: 'Add' },
  later: { no: 'Senere', sv: 'Senare', en: 'Later' },
  no_thanks: { no: 'Nei takk', sv: 'Nej tack', en: 'No thanks' },
};

export const commonButtonTexts = createTextWithBundle({
  text_button_default_text: { no: 'Endre', sv: 'Ändra', en: 'Edit' },
  close_button: buttonWords.close,
  back_button: { no: 'Tilbake', sv: 'Tillbaka', en: 'Back' },
  add_button: buttonWords.add,
  expand_button_more: { no: 'Mer info', sv: 'Mer info', en: 'More info' },
  expand_button_less: { no: 'Mindre info', sv: 'Mindre info', en: 'Less info' },
  switch_direction: { no: 'Bytt retning på søk', sv: 'Byt riktning för sökning', en: 'Swap direction on search' },
  outward_journey: { no: 'Utreise', sv: 'Utresa', en: 'Outward journey' },
  return_journey: { no: 'Returreise', sv: 'Återresa', en: 'Return journey' },
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
  go_back: { no: 'Gå tilbake', sv: 'Gå tillbaka', en: 'Go back' },
});
