/*
 * Builds the text lookup for the details of a journey that isn't bought yet. Callers pass a key
 * and get the wording, so no screen picks a language itself. The entries come from three places:
 * the live position texts are spread in, a few are borrowed from the shared journey words under
 * local names, and the rest are written here in Norwegian, Swedish and English.
 */
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { livePositionModalTexts } from './livePositionModalTexts';

/**
 * The spread stands first, so a key written further down would win over one of the same name in
 * livePositionModalTexts.
 */
export const itineraryDetailsTexts = createTextWithBundle({
  ...livePositionModalTexts,
  travel_details: journeyWords.travel_details,
  choose_outbound: journeyWords.select_outward_journey,
  choose_return: journeyWords.select_return_journey,
  bookmark_itinerary_add_button: { no: 'Husk reisen', sv: 'Kom ihåg resan', en: 'Remember this journey' },
  bookmark_itinerary_remove_button: { no: 'Glem reisen', sv: 'Glöm resan', en: 'Forget this journey' },
  bookmark_itinerary_added_toast: {
    no: 'Du finner reisen på hjemskjermen',
    sv: 'Du hittar resan på hemskärmen',
    en: 'You find the journey on the home screen',
  },
  bookmark_itinerary_removed_toast: { no: 'Reisen er glemt', sv: 'Resan är glömd', en: 'The journey is forgotten' },
  no_other_departures: {
    no: 'Vi fant ingen andre avganger.',
    sv: 'Vi hittade inga andra avgångar.',
    en: 'We found no other departures.',
  },
  return_too_early: {
    no: 'Returen begynner for tidlig',
    sv: 'Återresan börjar för tidigt',
    en: 'Your return starts too early',
  },
  return_too_early_advice: {
    // These entries are functions because the sentence needs two times. The first is when the
    // return leaves, the second when the outward journey arrives: with '10:00' and '10:20' the
    // English text says that you'd have to leave at 10:00, but don't arrive until 10:20. Keep the
    // order of the two the same in each language, as swapped strings would still compile.
    no: (start: string, arrival: string) =>
      `Da må du reise ${start}, men du er først fremme ${arrival}. Velg en senere avgang.`,
    sv: (start: string, arrival: string) =>
      `Då måste du resa ${start}, men du är framme först ${arrival}. Välj en senare avgång.`,
    en: (start: string, arrival: string) =>
      `You’d have to leave at ${start}, but you don’t arrive until ${arrival}. Choose a later departure.`,
  },
  purchase_not_available_short: {
    no: 'Kjøp er ikke tilgjengelig for øyeblikket.',
    sv: 'Köp är inte tillgängligt för tillfället.',
    en: 'Purchasing currently unavailable.',
  },
  purchase_not_available_long: {
    no: 'Vi får dessverre ikke solgt billett til denne avgangen akkurat nå på grunn av en teknisk feil. Prøv igjen senere.',
    sv: 'Vi kan tyvärr inte sälja en biljett för denna avgång just nu på grund av ett tekniskt fel. Försök igen senare.',
    en: 'We are unfortunately unable to sell tickets for this departure right now due to a technical issue. Please try again later.',
  },
});
