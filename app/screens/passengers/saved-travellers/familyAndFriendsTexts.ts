/*
 * Holds the wording for saved travellers in Norwegian, Swedish and English, and exports it as one
 * lookup function. Callers pass a key, as in familyAndFriendsTexts('years'); the list, the age
 * description and the hook that saves changes take their words from here. An entry is either
 * written out per language or taken from the shared button and request words. One entry consists
 * of functions that put a word into a sentence, and two are web addresses built from a build
 * setting.
 */
import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';
import { buildSettings } from '../../../platform/buildSettings';

/**
 * Read once, when the module loads, so the addresses built from it are fixed from then on. The
 * paths added to it start with a slash, so a setting that ended with one would give a double
 * slash. Norwegian paths have no language prefix, while Swedish and English ones do, and the words
 * in the path are translated as well.
 */
const site = buildSettings.TAVO_NO_URL;

/**
 * Some texts are pieces of a sentence: do_you_wish_to_delete lacks a question mark and
 * from_family_and_friends supplies it, so what is to be deleted fits between them. A change to one
 * half has to be checked against the other in each language. The ages in the info texts, such as
 * 17 for children, are plain words that follow no rule in code, so a new limit has to be written
 * in by hand. Words from buttonWords and requestWords are shared, so they change here when they
 * change there.
 */
export const familyAndFriendsTexts = createTextWithBundle({
  signed_out: {
    no: 'Du er logget ut. Logg inn for å se familie og venner',
    sv: 'Du är utloggad. Logga in för att se familj och vänner',
    en: 'You’re logged out. Log in to see your family and friends',
  },
  travelling_with_others: {
    no: 'Reiser du ofte sammen med noen?',
    sv: 'Reser du ofta med någon?',
    en: 'Do you often travel with others?',
  },
  travelling_with_others_description: {
    no: 'Legg til familie og venner, så slipper du å fylle inn alder og rabatt hver gang.',
    sv: 'Lägg till familj och vänner, så slipper du fylla i ålder och rabatt varje gång.',
    en: 'Add your family and friends, and you won’t have to enter their age and discount every time.',
  },
  add: buttonWords.add,
  fetching_family_and_friends_error: {
    no: 'Vi fikk ikke hentet familie og venner. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta familj och vänner. Kontrollera att du har nät.',
    en: 'We couldn’t get your family and friends. Check that you are online.',
  },
  years: { no: 'år', sv: 'år', en: 'years' },
  edit_fellow_traveller: { no: 'Endre', sv: 'Ändra', en: 'Edit' },
  name_and_birthdate: { no: 'Navn og fødselsdato', sv: 'Namn och födelsedatum', en: 'Name and date of birth' },
  name: { no: 'Navn', sv: 'Namn', en: 'Name' },
  add_name: { no: 'Skriv inn navn', sv: 'Skriv namn', en: 'Enter name' },
  choose_traveller_category: { no: 'Velg kategori', sv: 'Välj kategori', en: 'Choose a category' },
  more_information: { no: 'Mer informasjon', sv: 'Mer information', en: 'More information' },
  done: buttonWords.done,
  save: buttonWords.save,
  missing: {
    // The caller passes what is missing, already in the right language. The texts missing_name,
    // missing_birthdate and missing_category start in lower case so that they fit after the colon:
    // in English, the last one gives "Missing: category".
    no: (what: string) => `Mangler: ${what}`,
    sv: (what: string) => `Saknas: ${what}`,
    en: (what: string) => `Missing: ${what}`,
  },
  missing_name: { no: 'navn', sv: 'namn', en: 'name' },
  missing_birthdate: { no: 'fødselsdato', sv: 'födelsedatum', en: 'date of birth' },
  missing_category: { no: 'kategori', sv: 'kategori', en: 'category' },
  delete: buttonWords.delete,
  do_you_wish_to_delete: { no: 'Vil du slette', sv: 'Vill du ta bort', en: 'Do you want to delete' },
  from_family_and_friends: {
    no: 'fra familie og venner?',
    sv: 'från familj och vänner?',
    en: 'from your family and friends?',
  },
  cancel: buttonWords.cancel,
  error_occured: requestWords.something_went_wrong,
  failed_to_add: {
    no: 'Vi fikk ikke lagret endringene. Prøv igjen.',
    sv: 'Vi kunde inte spara ändringarna. Försök igen.',
    en: 'We couldn’t save your changes. Please try again.',
  },
  failed_to_delete: {
    no: 'Vi fikk ikke slettet den reisende. Prøv igjen.',
    sv: 'Vi kunde inte ta bort resenären. Försök igen.',
    en: 'We couldn’t delete the traveller. Please try again.',
  },

  close: buttonWords.close,
  children_info_header: { no: 'Barn', sv: 'Barn', en: 'Children' },
  children_info: {
    no: 'Barn får rabatt til og med 17 år, og de minste reiser gratis. Alderen på reisedagen avgjør.',
    sv: 'Barn får rabatt till och med 17 år, och de minsta reser gratis. Åldern på resdagen avgör.',
    en: 'Children get a discount up to and including the age of 17, and the youngest travel free. What counts is their age on the day of travel.',
  },
  student_info: {
    no: 'Studenter får rabatt med gyldig studentbevis. Ta det med på reisen.',
    sv: 'Studenter får rabatt med giltigt studentkort. Ta med det på resan.',
    en: 'Students get a discount with a valid student ID. Bring it on the journey.',
  },
  senior_info_header: { no: 'Honnør', sv: 'Senior', en: 'Seniors' },
  senior_info: {
    no: 'Gjelder deg som har fylt 67 år, eller som har uføretrygd eller honnørbevis. Ta med bevis på reisen.',
    sv: 'Gäller dig som har uppnått åldersgränsen, eller som har sjuk- eller aktivitetsersättning. Ta med intyg på resan.',
    en: 'For those who have reached the age limit, or who receive disability benefits. Bring proof on the journey.',
  },
  military_info_header: { no: 'Militær', sv: 'Militär', en: 'Military' },
  military_info: {
    no: 'Gjelder deg som avtjener førstegangstjeneste i Norge. Ta med militært ID-kort.',
    sv: 'Gäller dig som gör värnplikt i Norge. Ta med militärt id-kort.',
    en: 'For those doing national service in Norway. Bring your military ID.',
  },
  discount_conditions_train: {
    no: 'Vilkår for rabatter på tog',
    sv: 'Villkor för rabatter på tåg',
    en: 'Discount conditions on trains',
  },
  discount_conditions_train_url: {
    no: `${site}/rabatter/tog`,
    sv: `${site}/sv/rabatter/tag`,
    en: `${site}/en/discounts/train`,
  },
  discount_conditions_bus: {
    no: 'Vilkår for rabatter på buss',
    sv: 'Villkor för rabatter på buss',
    en: 'Discount conditions on buses',
  },
  discount_conditions_bus_url: {
    no: `${site}/rabatter/buss`,
    sv: `${site}/sv/rabatter/buss`,
    en: `${site}/en/discounts/bus`,
  },
});
