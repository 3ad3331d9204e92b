import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const flexRideReceiptTexts = createTextWithBundle({
  enjoy_journey: { no: 'God tur!', sv: 'Trevlig resa!', en: 'Enjoy your journey!' },
  ticket_on_home_screen: {
    no: 'Du finner straks flexbilletten din på Hjem-skjermen, og under Mine billetter og reiser i menyen. Dersom den ikke dukker opp, kontakt kundeservice.',
    sv: 'Du kan se flexbiljetten direkt på Hem-skärmen och under Mina biljetter och resor i menyn. Om den inte dyker upp där, kontakta kundservice.',
    en: 'You can go straight to your flex ticket on the Home screen or find it under ‘My tickets and journeys’ in the menu. If it does not appear, contact Customer Service.',
  },
  go_to_home_screen: { no: 'Gå til Hjem-skjermen', sv: 'Gå till Hem-skärmen', en: 'Go to Home screen' },
});
