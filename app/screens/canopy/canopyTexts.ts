import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { featureWords } from '../../core/texts/featureWords';

const { edit_layout } = buttonWords;

export const canopyTexts = createTextWithBundle({
  canopy: featureWords.canopy,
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
    no: 'Vi får ikke kontakt akkurat nå. Sjekk at du har nett.',
    sv: 'Vi får ingen kontakt just nu. Kontrollera att du har nät.',
    en: 'We can’t get through just now. Check that you are online.',
  },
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
  loyalty_membership_button: {
    no: 'Meld meg ut av Canopy',
    sv: 'Jag vill avsluta mitt medlemskap i Canopy',
    en: 'Opt out of Canopy',
  },
  loyalty_membership_alert_title: {
    no: 'Vil du melde deg ut\nav Canopy?',
    sv: 'Vill du säga upp ditt\nmedlemskap i Canopy?',
    en: 'Do you want to opt\nout of Canopy?',
  },
  loyalty_membership_alert_description: {
    no: 'Du mister da tilgang til aviser, magasiner og miljøregnskapet ditt',
    sv: 'Du kommer då inte längre att ha tillgång till tidningar, tidskrifter och din miljööversikt',
    en: 'If you do, you will lose access to newspapers, magazines and environmental footprint overview',
  },
  loyalty_membership_alert_ok_button: { no: 'Meld meg ut', sv: 'Avregistrera mig', en: 'Opt out' },
  loyalty_membership_alert_cancel_button: buttonWords.cancel,
  canopy_membership_information: {
    no: 'Så lenge du er medlem kan Tavo oppdatere deg på for eksempel e-post om fordeler, nyheter og innhold i kundeprogrammet.',
    sv: 'Så länge du är medlem kan Tavo hålla dig uppdaterad via exempelvis e-post om förmåner, nyheter och innehåll i kundprogrammet.',
    en: 'While you remain a member, Tavo can send you updates by email and other means about benefits, news and features of the rewards programme.',
  },
});

export const canopySectionTexts = createTextWithBundle({
  title: featureWords.canopy,
  see_all: { no: 'Se alt', sv: 'Visa allt', en: 'See all' },
  offer: {
    no: 'Vil du ha det du laster ned, her på hjemskjermen?',
    sv: 'Vill du ha det du laddar ner här på hemskärmen?',
    en: 'Would you like your downloads here on the home screen?',
  },
  yes: { no: 'Ja, gjerne', sv: 'Ja, gärna', en: 'Yes, please' },
  no: buttonWords.no_thanks,
  declined_title: { no: 'Helt i orden', sv: 'Helt okej', en: 'That’s fine' },
  declined: {
    no: `Du kan når som helst endre hva hjemskjermen viser, med knappen «${edit_layout.no}» nederst.`,
    sv: `Du kan när som helst ändra vad hemskärmen visar, med knappen ”${edit_layout.sv}” längst ner.`,
    en: `You can change what the home screen shows at any time, with the button “${edit_layout.en}” at the bottom.`,
  },
  ok: buttonWords.ok,
});
