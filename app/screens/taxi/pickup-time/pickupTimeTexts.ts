import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';

export const pickupTimeTexts = createTextWithBundle({
  active_trip_header: { no: 'Du har allerede en taxi', sv: 'Du har redan en taxi', en: 'You already have a taxi' },
  active_trip_subtext: {
    no: 'Den er bestilt og ikke ferdig kjørt. Vil du bestille en til?',
    sv: 'Den är beställd och resan är inte slut. Vill du beställa en till?',
    en: 'It is ordered and the ride isn’t over. Do you want to order another one?',
  },
  new_order: { no: 'Bestill en ny taxi', sv: 'Beställ en ny taxi', en: 'Order a new taxi' },
  when_do_you_want_to_travel: journeyWords.when_do_you_want_to_travel,
  travelLater: buttonWords.later,
  pickup_time_footer_header: {
    no: 'Når skal taxien hente deg?',
    sv: 'När ska taxin hämta dig?',
    en: 'When should the taxi pick you up?',
  },
  preorder_explanation_text: {
    no: 'En taxi til senere må bestilles minst én time før.',
    sv: 'En taxi till senare måste beställas minst en timme före.',
    en: 'A taxi for later must be ordered at least one hour ahead.',
  },
  confirmPickupTime: { no: 'Bekreft tid', sv: 'Bekräfta tid', en: 'Confirm time' },
});
