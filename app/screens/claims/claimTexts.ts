import { customerServicePhone } from '../../core/formatting/customerServicePhone';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { helpPages } from '../../platform/buildSettings';

const { helpAndContact, travelTerms } = helpPages;

export const claimTexts = createTextWithBundle({
  log_in_again: {
    no: 'Logg inn og start saken på nytt.',
    sv: 'Logga in och börja om med ärendet.',
    en: 'Log in and start the claim again.',
  },
  claims_and_compensation: {
    no: 'Erstatning og prisavslag',
    sv: 'Ersättning och prisreduktion',
    en: 'Claims and compensation',
  },
  what_problem: { no: 'Hva kan vi hjelpe deg med?', sv: 'Vad kan vi hjälpa dig med?', en: 'How can we help you?' },
  delay_or_cancellation: {
    no: 'Forsinkelse eller innstilling',
    sv: 'Försening eller inställd avgång',
    en: 'Delay or cancellation',
  },
  conditions_during_journey: { no: 'Forhold på reisen', sv: 'Förhållanden på resan', en: 'Travel conditions' },
  payment_issues: { no: 'Problemer med betaling', sv: 'Problem med betalning', en: 'Payment problems' },
  other_problem: { no: 'Annet', sv: 'Annat', en: 'Other' },
  completed: { no: 'fullført', sv: 'klart', en: 'completed' },
  compensation_text: {
    no: 'Hvis Tavo-toget ditt var forsinket eller innstilt, kan du ha krav på å få dekket utgifter i forbindelse med reisen. Dette gjelder ikke hvis det ble varslet om forsinkelsen før du kjøpte billetten.',
    sv: 'Om ditt Tavo-tåg var försenat eller inställt kan du ha rätt att få ersättning för utgifter i samband med resan. Det gäller inte om förseningen var känd innan du köpte biljetten.',
    en: 'If your Tavo train was delayed or cancelled, you may be entitled to a refund for any expenses related to the journey. This does not apply if the delay was notified before you bought your ticket.',
  },
  call_us: {
    no: 'Haster det, anbefaler vi at du ringer oss på ',
    sv: 'Om det är bråttom rekommenderar vi att du ringer oss på ',
    en: "If it's urgent, we recommend that you call us at ",
  },
  phone_number: { no: customerServicePhone, sv: customerServicePhone, en: customerServicePhone },
  web_url: { no: helpAndContact.no, sv: helpAndContact.no, en: helpAndContact.en },
  opening_hours: { no: 'Se åpningstidene', sv: 'Se öppettiderna', en: 'View opening hours' },
  start: { no: 'Start', sv: 'Starta', en: 'Start' },
  application_applies: {
    no: 'Saken gjelder denne reisen',
    sv: 'Ärendet gäller den här resan',
    en: 'This claim concerns the following journey',
  },
  read_rights: { no: 'Les om rettighetene dine', sv: 'Läs om dina rättigheter', en: 'Read about your rights' },
  rights_part1: {
    no: 'Kom du fram for sent, kan du ha krav på:',
    sv: 'Om du kom fram för sent kan du ha rätt till:',
    en: 'If you arrived late, you may be entitled to:',
  },
  rights_bulletpoint1: {
    no: 'prisavslag på billetten, etter hvor stor forsinkelsen var',
    sv: 'avdrag på biljettpriset, beroende på hur stor förseningen var',
    en: 'a discount on your ticket, depending on how long the delay was',
  },
  rights_bulletpoint2: {
    no: 'å få dekket nødvendige utgifter til for eksempel taxi eller overnatting, når vi ikke kunne tilby annen transport',
    sv: 'ersättning för nödvändiga utgifter, till exempel taxi eller övernattning, när vi inte kunde erbjuda annan transport',
    en: 'a refund of necessary expenses, such as a taxi or accommodation, when we could not offer other transport',
  },
  rights_part2: {
    no: 'Ta vare på kvitteringene. Vi trenger bilder av dem for å behandle saken.',
    sv: 'Spara kvittona. Vi behöver bilder av dem för att behandla ärendet.',
    en: 'Keep your receipts. We need photos of them to process your claim.',
  },
  see_terms: { no: 'Se alle reisevilkårene', sv: 'Se alla resevillkor', en: 'See the full travel terms' },
  full_terms_url: { no: travelTerms.no, sv: travelTerms.no, en: travelTerms.en },
});
