import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const familyAndFriendsTexts = createTextWithBundle({
  travelling_with_others: {
    no: 'Reiser du ofte sammen med noen?',
    sv: 'Reser du ofta med någon?',
    en: 'Do you often travel with others?',
  },
  travelling_with_others_description: {
    no: 'Legg til familie og venner, så slipper du å fylle inn alder og rabatt hver gang.',
    sv: 'Lägg till familj och vänner så slipper du fylla i ålder och rabatt varje gång.',
    en: 'Add family and friends, and you need not fill in their age and discount each time.',
  },
  add: { no: 'Legg til', sv: 'Lägg till', en: 'Add' },
  fetching_family_and_friends_error: {
    no: 'Vi fikk ikke hentet familie og venner. Prøv igjen senere.',
    sv: 'Vi kunde inte hämta familj och vänner. Försök igen senare.',
    en: 'We could not get your family and friends. Please try again later.',
  },
  years: { no: 'år', sv: 'år', en: 'years' },
  edit_fellow_traveller: { no: 'Endre', sv: 'Ändra', en: 'Edit' },
  name_and_birthdate: { no: 'Navn og fødselsdato', sv: 'Namn och födelsedatum', en: 'Name and date of birth' },
  name: { no: 'Navn', sv: 'Namn', en: 'Name' },
  add_name: { no: 'Skriv inn navn', sv: 'Skriv namn', en: 'Type a name' },
  choose_traveller_category: { no: 'Velg kategori', sv: 'Välj kategori', en: 'Choose a category' },
  save: { no: 'Lagre', sv: 'Spara', en: 'Save' },
  delete: { no: 'Slett', sv: 'Ta bort', en: 'Delete' },
  do_you_wish_to_delete: { no: 'Vil du slette', sv: 'Vill du ta bort', en: 'Do you want to delete' },
  from_family_and_friends: {
    no: 'fra familie og venner?',
    sv: 'från familj och vänner?',
    en: 'from family and friends?',
  },
  cancel: { no: 'Avbryt', sv: 'Avbryt', en: 'Cancel' },
  failed_to_add: {
    no: 'Vi fikk ikke lagret endringene. Prøv igjen.',
    sv: 'Vi kunde inte spara ändringarna. Försök igen.',
    en: 'We could not save the changes. Please try again.',
  },
  failed_to_delete: {
    no: 'Vi fikk ikke slettet. Prøv igjen.',
    sv: 'Det gick inte att ta bort. Försök igen.',
    en: 'We could not delete. Please try again.',
  },
});
