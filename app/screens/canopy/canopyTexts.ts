import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const canopyTexts = createTextWithBundle({
  canopy: { no: 'Canopy', sv: 'Canopy', en: 'Canopy' },
  join: { no: 'Bli medlem', sv: 'Bli medlem', en: 'Join' },
  log_in_first: { no: 'Logg inn for å bli medlem', sv: 'Logga in för att bli medlem', en: 'Log in to join' },
  you_are_member: { no: 'Du er medlem i Canopy', sv: 'Du är medlem i Canopy', en: 'You are a member of Canopy' },
  feedback: { no: 'Hva synes du om Canopy?', sv: 'Vad tycker du om Canopy?', en: 'What do you think of Canopy?' },
  environment: { no: 'Klimaregnskapet ditt', sv: 'Din miljööversikt', en: 'Your footprint' },
  join_failed: {
    no: 'Vi fikk ikke meldt deg inn. Prøv igjen.',
    sv: 'Vi kunde inte registrera dig. Försök igen.',
    en: 'We couldn’t sign you up. Try again.',
  },
  leave_failed: {
    no: 'Vi fikk ikke meldt deg ut. Prøv igjen.',
    sv: 'Vi kunde inte avsluta medlemskapet. Försök igen.',
    en: 'We couldn’t end your membership. Try again.',
  },
  not_loaded: {
    no: 'Vi får ikke kontakt akkurat nå. Sjekk at du er på nett.',
    sv: 'Vi får ingen kontakt just nu. Kontrollera att du är uppkopplad.',
    en: 'We can’t get through just now. Check that you are online.',
  },
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
  has_saved: {
    no: 'CO₂e spart med reisene dine',
    sv: 'CO₂e sparat med dina resor',
    en: 'of CO₂e saved by your trips',
  },
  number_of_trips: {
    no: (count: number) => `Regnet ut fra ${count} ${count === 1 ? 'reise' : 'reiser'}, sammenlignet med bil.`,
    sv: (count: number) => `Beräknat på ${count} ${count === 1 ? 'resa' : 'resor'}, jämfört med bil.`,
    en: (count: number) => `Worked out from ${count} ${count === 1 ? 'trip' : 'trips'}, compared with a car.`,
  },
  no_trips: {
    no: 'Her ser du hva du sparer klimaet for når du har reist med oss.',
    sv: 'Här ser du vad du sparar klimatet när du har rest med oss.',
    en: 'Here you will see what you save the climate once you have travelled with us.',
  },
});

export const canopySectionTexts = createTextWithBundle({
  title: { no: 'Canopy', sv: 'Canopy', en: 'Canopy' },
  see_all: { no: 'Se alt', sv: 'Visa allt', en: 'See all' },
  offer: {
    no: 'Vil du ha det du laster ned, her på hjemskjermen?',
    sv: 'Vill du ha det du laddar ner här på hemskärmen?',
    en: 'Would you like your downloads here on the home screen?',
  },
  yes: { no: 'Ja, gjerne', sv: 'Ja, gärna', en: 'Yes, please' },
  no: { no: 'Nei takk', sv: 'Nej tack', en: 'No, thanks' },
  declined_title: { no: 'Helt i orden', sv: 'Helt okej', en: 'That’s fine' },
  declined: {
    no: 'Du kan når som helst endre hva hjemskjermen viser, med knappen «Tilpass» nederst.',
    sv: 'Du kan när som helst ändra vad hemskärmen visar, med knappen ”Anpassa” längst ner.',
    en: 'You can change what the home screen shows at any time, with the button “Customise” at the bottom.',
  },
  ok: { no: 'OK', sv: 'OK', en: 'OK' },
});
