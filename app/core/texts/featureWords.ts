/**
 * Names of features in each language. These are bare entries in the shape of a text bundle,
 * without a lookup function, so `createTextWithBundle` can take them.
 */
export const featureWords = {
  canopy: { no: 'Canopy', sv: 'Canopy', en: 'Canopy' },
  favourites: { no: 'Favoritter', sv: 'Favoriter', en: 'Favourites' },
  search_and_buy: { no: 'Søk og kjøp', sv: 'Sök och köp', en: 'Search and buy' },
  communication_settings: { no: 'Kommunikasjon', sv: 'Kommunikation', en: 'Communication settings' },
  my_overview: { no: 'Min oversikt', sv: 'Min översikt', en: 'My overview' },
  stepfare: { no: 'Stepfare', sv: 'Stepfare', en: 'Stepfare' },
  book_taxi: { no: 'Bestill taxi', sv: 'Beställ taxi', en: 'Book a taxi' },
};
