/** Names of saved places. */
export const myPlacesWords = {
  my_places: { no: 'Mine steder', sv: 'Mina platser', en: 'My places' },
  not_loaded: {
    no: 'Vi fikk ikke hentet stedene dine. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta dina platser. Kontrollera att du har nät.',
    en: 'We couldn’t get your places. Check that you are online.',
  },
};
