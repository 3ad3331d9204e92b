import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const passengerSelectorTexts = createTextWithBundle({
  who_is_travelling: { no: 'Hvem skal reise?', sv: 'Vem ska resa?', en: 'Who is travelling?' },
  fellow_travellers: { no: 'Reisefølge', sv: 'Resesällskap', en: 'Fellow travellers' },
  accessibility_label_add: { no: 'Legg til', sv: 'Lägg till', en: 'Add' },
  accessibility_label_remove: { no: 'Fjern', sv: 'Ta bort', en: 'Remove' },
  addons: { no: 'Dette har vi med', sv: 'Det här har vi med oss', en: 'What we bring' },
  bicycle_on_train: { no: 'Sykkel på toget', sv: 'Cykel på tåget', en: 'Bicycle on the train' },
  additional_info_bicycle: {
    no: 'Det er begrenset plass til sykler. Du må ha billett til sykkelen.',
    sv: 'Det finns begränsat med plats för cyklar. Du behöver en biljett till cykeln.',
    en: 'Space for bicycles is limited. Your bicycle needs a ticket.',
  },
  military_additional_information: {
    no: 'Gjelder deg som er inne til førstegangstjeneste. Ta med militært ID-kort.',
    sv: 'Gäller dig som gör värnplikt i Norge. Ta med militärt id-kort.',
    en: 'For those in national service in Norway. Bring your military ID.',
  },
  max_number_of_passengers_selected_info: {
    no: (count: number) => `Du kan kjøpe billetter til ${count} reisende om gangen.`,
    sv: (count: number) => `Du kan köpa biljetter till ${count} resenärer åt gången.`,
    en: (count: number) => `You can buy tickets for ${count} travellers at a time.`,
  },
  age: { no: 'Alder', sv: 'Ålder', en: 'Age' },
  because_of_age: { no: 'På grunn av alder', sv: 'På grund av ålder', en: 'Because of age' },
  regardless_of_age: { no: 'Uansett alder', sv: 'Oavsett ålder', en: 'Regardless of age' },
  save: { no: 'Lagre', sv: 'Spara', en: 'Save' },
  missing_age_error: {
    no: 'Fyll inn alderen til alle barn og studenter.',
    sv: 'Fyll i åldern för alla barn och studenter.',
    en: 'Fill in the age of every child and student.',
  },
  too_many_addons_error: { no: 'Dere har med for mye.', sv: 'Ni har med er för mycket.', en: 'You bring too much.' },
  too_many_passengers_error: { no: 'Dere er for mange.', sv: 'Ni är för många.', en: 'You are too many.' },
  no_passengers_selected_error: {
    no: 'Velg minst én som skal reise.',
    sv: 'Välj minst en som ska resa.',
    en: 'Choose at least one traveller.',
  },
  children_under_6_cannot_travel_alone: {
    no: 'Barn under 6 år kan ikke reise alene.',
    sv: 'Barn under 6 år kan inte resa ensamma.',
    en: 'Children under 6 can not travel alone.',
  },
});
