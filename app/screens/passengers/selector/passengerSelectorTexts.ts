import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';
import {
  AGE_TO_TRAVEL_ALONE,
  maxNumberOfAddons,
  maxNumberOfPassengers,
} from '../../../travel/passengers/passengerRules';

export const passengerSelectorTexts = createTextWithBundle({
  who_is_travelling: journeyWords.who_is_travelling,
  save: buttonWords.save,

  fellow_travellers: { no: 'Reisefølge', sv: 'Resesällskap', en: 'Fellow travellers' },
  accessibility_label_add: buttonWords.add,
  accessibility_label_remove: buttonWords.remove,
  family_and_friends: { no: 'Familie og venner', sv: 'Familj och vänner', en: 'Family and friends' },
  favorites_help_text: {
    no: 'Lagre dem du ofte reiser sammen med, så slipper du å fylle inn alder og rabatt hver gang.',
    sv: 'Spara dem du ofta reser med, så slipper du fylla i ålder och rabatt varje gång.',
    en: 'Save the people you often travel with, and you won’t have to enter their age and discount every time.',
  },
  go_to_family_and_friends: {
    no: 'Gå til familie og venner',
    sv: 'Gå till familj och vänner',
    en: 'Go to family and friends',
  },

  log_in_for_family_and_friends: {
    no: 'Logg inn for å se familie og venner',
    sv: 'Logga in för att se familj och vänner',
    en: 'Log in to see your family and friends',
  },

  missing_age_error: {
    no: 'Fyll inn alderen der den mangler.',
    sv: 'Fyll i åldern där den saknas.',
    en: 'Enter the age where it is missing.',
  },
  too_many_addons_error: {
    no: `Du kan ta med høyst ${maxNumberOfAddons} ting og dyr.`,
    sv: `Du kan ta med högst ${maxNumberOfAddons} saker och djur.`,
    en: `You can bring up to ${maxNumberOfAddons} items and animals.`,
  },
  too_many_passengers_error: {
    no: `Høyst ${maxNumberOfPassengers} kan reise på én bestilling.`,
    sv: `Högst ${maxNumberOfPassengers} kan resa på en bokning.`,
    en: `Up to ${maxNumberOfPassengers} people can travel on one booking.`,
  },
  no_passengers_selected_error: {
    no: 'Velg minst én som skal reise.',
    sv: 'Välj minst en som ska resa.',
    en: 'Choose at least one traveller.',
  },
  children_under_6_cannot_travel_alone: {
    no: `Barn under ${AGE_TO_TRAVEL_ALONE} år kan ikke reise alene.`,
    sv: `Barn under ${AGE_TO_TRAVEL_ALONE} år kan inte resa ensamma.`,
    en: `Children under ${AGE_TO_TRAVEL_ALONE} can’t travel alone.`,
  },

  // Markdown, with each link on its own line.
  max_number_of_passengers_selected_info: {
    no: (email: string, busUrl: string) =>
      `Du har nådd grensen på ${maxNumberOfPassengers} reisende. Er dere flere, hjelper vi dere gjerne.\n\n[${email}](mailto:${email})\n\n[Lei buss til hele gruppen](${busUrl})`,
    sv: (email: string, busUrl: string) =>
      `Du har nått gränsen på ${maxNumberOfPassengers} resenärer. Är ni fler hjälper vi er gärna.\n\n[${email}](mailto:${email})\n\n[Hyr en buss till hela gruppen](${busUrl})`,
    en: (email: string, busUrl: string) =>
      `You have reached the limit of ${maxNumberOfPassengers} travellers. If there are more of you, we’re happy to help.\n\n[${email}](mailto:${email})\n\n[Hire a coach for the whole group](${busUrl})`,
  },
  military_additional_information: {
    no: 'Gjelder deg som avtjener førstegangstjeneste i Norge. Ta med militært ID-kort.',
    sv: 'Gäller dig som gör värnplikt i Norge. Ta med militärt id-kort.',
    en: 'For those doing national service in Norway. Bring your military ID.',
  },

  add_age: { no: 'Legg til alder', sv: 'Lägg till ålder', en: 'Add age' },
  add_birthdate: { no: 'Legg til fødselsdato', sv: 'Lägg till födelsedatum', en: 'Add date of birth' },
  add_age_more_info: { no: 'Mer informasjon', sv: 'Mer information', en: 'More information' },
  age: { no: 'Alder', sv: 'Ålder', en: 'Age' },
  birthdate: { no: 'Fødselsdato', sv: 'Födelsedatum', en: 'Date of birth' },
  open_modal_add_age: { no: 'Fyll inn alder', sv: 'Fyll i ålder', en: 'Enter age' },
  unlikely_age: {
    no: 'Sjekk at alderen stemmer.',
    sv: 'Kontrollera att åldern stämmer.',
    en: 'Please check the age.',
  },
  date_of_birth: { no: 'Fødselsdato', sv: 'Födelsedatum', en: 'Date of birth' },
  confirm: buttonWords.confirm,
  ok: buttonWords.ok,
  birthday: { no: 'Hvorfor spør vi om alder?', sv: 'Varför frågar vi om ålder?', en: 'Why do we ask for the age?' },
  date_of_birth_description: {
    no: 'Alderen avgjør hvilken pris den reisende får. Med fødselsdato finner vi alltid riktig pris, også når den reisende fyller år før avreise.',
    sv: 'Åldern avgör vilket pris resenären får. Med födelsedatum hittar vi alltid rätt pris, även när resenären fyller år före avresan.',
    en: 'The traveller’s age decides the price. With a date of birth we always find the right one, even if there is a birthday before departure.',
  },

  because_of_age: { no: 'På grunn av alder', sv: 'På grund av ålder', en: 'Because of age' },
  regardless_of_age: { no: 'Uavhengig av alder', sv: 'Oavsett ålder', en: 'Regardless of age' },
  because_of_age_info: {
    no: 'Velg dette hvis den reisende får seniorpris fordi han eller hun har nådd aldersgrensen. Grensen varierer mellom selskapene, så vi trenger alderen.',
    sv: 'Välj det här om resenären får seniorpris för att hen har nått åldersgränsen. Gränsen skiljer sig mellan bolagen, så vi behöver åldern.',
    en: 'Choose this if the traveller gets the senior fare for having reached the age limit. Limits vary between operators, so we need the age.',
  },
  regardless_of_age_info: {
    no: 'Velg dette hvis den reisende har sjuk- eller aktivitetsersättning eller et annet bevis som gir seniorpris uansett alder. Ta med beviset på reisen.',
    sv: 'Välj det här om resenären har sjuk- eller aktivitetsersättning eller ett annat intyg som ger seniorpris oavsett ålder. Ta med intyget på resan.',
    en: 'Choose this if the traveller receives disability benefits, or has other proof that gives the senior fare at any age. Bring the proof on the journey.',
  },
  close: buttonWords.close,
});
