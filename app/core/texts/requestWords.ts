/** Words for the progress of loading and sending. */
export const requestWords = {
  loading: { no: 'Laster', sv: 'Laddar', en: 'Loading' },
  last_updated: { no: 'Sist oppdatert', sv: 'Senast uppdaterat', en: 'Last updated' },
  drag_to_refresh: { no: 'Dra ned for å oppdatere', sv: 'Dra nedåt för att uppdatera', en: 'Drag down to update' },
  something_went_wrong: { no: 'Noe gikk galt', sv: 'Något gick fel', en: 'Something went wrong' },
  error: { no: 'Feil', sv: 'Fel', en: 'Error' },
  offline: { no: 'Du er uten nett', sv: 'Du saknar nät', en: 'You are offline' },
  check_network: {
    no: 'Sjekk at du har nett, og prøv igjen.',
    sv: 'Kontrollera att du har nät och försök igen.',
    en: 'Check that you are online, and try again.',
  },
};
