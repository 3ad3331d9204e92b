import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const commonButtonTexts = createTextWithBundle({
  text_button_default_text: { no: 'Endre', sv: 'Ändra', en: 'Edit' },
  close_button: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
  back_button: { no: 'Tilbake', sv: 'Tillbaka', en: 'Back' },
  add_button: { no: 'Legg til', sv: 'Lägg till', en: 'Add' },
  add_to_calendar_button: { no: 'Legg til i kalenderen', sv: 'Lägg till i kalendern', en: 'Add to calendar' },
  expand_button_more: { no: 'Mer info', sv: 'Mer info', en: 'More info' },
  expand_button_less: { no: 'Mindre info', sv: 'Mindre info', en: 'Less info' },
  switch_direction: { no: 'Bytt retning på søk', sv: 'Byt riktning för sökning', en: 'Swap direction on search' },
  enjoy_your_ride: { no: 'God tur!', sv: 'Trevlig resa!', en: 'Enjoy your ride!' },
  to: { no: 'til', sv: 'till', en: 'to' },
  with: { no: 'med', sv: 'med', en: 'with' },
  your_journey: { no: 'Din reise', sv: 'Din resa', en: 'Your journey' },
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  walk: { no: 'Gå', sv: 'Gå', en: 'Walk' },
  minutes: { no: 'minutter', sv: 'minuter', en: 'minutes' },
  for: { no: 'i', sv: 'i', en: 'for' },
  circa: { no: 'ca', sv: 'ca', en: 'about' },
  outward_journey: { no: 'Utreise', sv: 'Utresa', en: 'Outward journey' },
  return_journey: { no: 'Returreise', sv: 'Återresa', en: 'Return journey' },
  go_back: { no: 'Gå tilbake', sv: 'Gå tillbaka', en: 'Go back' },
});
