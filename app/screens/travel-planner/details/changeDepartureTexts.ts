import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const changeDepartureTexts = createTextWithBundle({
  to: { no: 'mot ', sv: 'mot ', en: 'to ' },
  change_departure: { no: 'Endre avgang', sv: 'Ändra avgång', en: 'Change departure' },
  see_more_departures: { no: 'Se flere avganger', sv: 'Se fler avgångar', en: 'See more departures' },
  other_departures: { no: 'Andre avganger', sv: 'Andra avgångar', en: 'Other departures' },
  connections_between: {
    no: (from: string, to: string) => `Forbindelser fra ${from} til ${to}`,
    sv: (from: string, to: string) => `Anslutningar från ${from} till ${to}`,
    en: (from: string, to: string) => `Connections from ${from} to ${to}`,
  },
  towards: {
    no: (destination: string) => `mot ${destination}`,
    sv: (destination: string) => `mot ${destination}`,
    en: (destination: string) => `to ${destination}`,
  },
  choose_another_departure: {
    no: 'Velg en annen avgang',
    sv: 'Välj en annan avgång',
    en: 'Choose another departure',
  },
  something_went_wrong: {
    no: 'Noe gikk dessverre feil.. Prøv igjen.',
    sv: 'Något gick tyvärr fel. Försök igen.',
    en: 'Something went wrong.. Try again. ',
  },
  error_alternative_itinerary: {
    no: 'Beklager, vi klarte ikke å fullføre endringen. Vi sender deg derfor tilbake til opprinnelig avgang slik at du kan prøve igjen.',
    sv: 'Vi kunde tyvärr inte utföra ändringen. Vi skickar dig därför tillbaka till den ursprungliga avgången så att du kan försöka igen.',
    en: 'Sorry, we were unable to change your departure. You will be sent back to you original depaurture so you can try again. ',
  },
  error_header: {
    no: 'Noe gikk dessverre galt. ',
    sv: 'Något gick tyvärr fel. ',
    en: 'Something went wrong.',
  },
  travel_time: { no: 'Total reisetid:', sv: 'Total restid', en: 'Total duration:' },
  ok: { no: 'Ok', sv: 'Ok', en: 'Ok' },
});
