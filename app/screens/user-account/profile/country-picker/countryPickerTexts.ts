import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';

export const countryPickerTexts = createTextWithBundle({
  title: { no: 'Velg landkode', sv: 'Välj landskod', en: 'Choose country code' },
  search: { no: 'Søk etter land', sv: 'Sök efter land', en: 'Search for a country' },
  no_match: {
    no: 'Ingen land passer til søket.',
    sv: 'Inget land matchar sökningen.',
    en: 'No countries match your search.',
  },
});
