/*
 * Builds one lookup function from entries with a Norwegian, a Swedish and an English form. The
 * language is chosen at each call, so look texts up while rendering: a result kept in a constant
 * stays in the language it was read in. An entry is either a string or a function, and a function
 * is filled in by a second call, as in `homeMenuTexts('days_remaining')(3)`. The forms of one
 * entry must be of the same kind with the same arguments, since the caller doesn't know which
 * language it gets. A key that isn't in the bundle gives an empty text and a logged warning.
 */
import { createTextWithBundle } from './createTextWithBundle';

/**
 * Makes a text function while the bundle is built; the count comes later, from the caller. Only
 * exactly 1 takes the first form: with 'month' and 'months', 1 gives "1 month", while 0 gives "0
 * months" and 2 gives "2 months". A fraction such as 1.5 takes the plural and is printed as it is,
 * so round before calling. The result already contains the number, so don't put it in front again.
 * Each form is the whole phrase after the number, which lets words that follow the noun be
 * included: 'dag igjen' and 'dager igjen' give "2 dager igjen" for 2.
 */
const inPlural = (one: string, many: string) => (count: number) => `${count} ${count === 1 ? one : many}`;

/** The words of the home screen, the menu, and the cards that both show. */
export const homeMenuTexts = createTextWithBundle({
  header_tavo_sweden: { no: 'Reiser du i Sverige?', sv: 'Reser du i Sverige?', en: 'Are you travelling in Sweden?' },
  change_to_sweden: { no: 'Bytt til Sverige', sv: 'Byt till Sverige', en: 'Switch to Sweden' },
  no_thanks: { no: 'Nei takk', sv: 'Nej tack', en: 'No thanks' },
  menu: { no: 'Meny', sv: 'Meny', en: 'Menu' },
  notification_bell_accessibility_label: { no: 'Meldinger', sv: 'Meddelanden', en: 'Messages' },
  adjust: { no: 'Tilpass', sv: 'Anpassa', en: 'Customise' },
  adjust_accessibility: { no: 'Tilpass hjemskjermen', sv: 'Anpassa hemskärmen', en: 'Customise the home screen' },

  tickets_not_loaded: {
    no: 'Vi fikk ikke hentet billettene dine. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta dina biljetter. Kontrollera att du har nät.',
    en: 'We couldn’t get your tickets. Check that you are online.',
  },
  try_again: { no: 'Prøv på nytt', sv: 'Försök igen', en: 'Try again' },

  save: { no: 'Lagre', sv: 'Spara', en: 'Save' },

  activate_location_header: { no: 'Bruk posisjonen din', sv: 'Använd din position', en: 'Use your location' },
  activate_location_text: {
    no: 'Da foreslår vi reiser fra der du er.',
    sv: 'Då föreslår vi resor från där du är.',
    en: 'We can then suggest journeys from where you are.',
  },
  activate_location: { no: 'Slå på posisjon', sv: 'Slå på plats', en: 'Turn on location' },
  action_needed: { no: 'Du må gjøre noe først', sv: 'Du behöver göra något först', en: 'Action needed' },
  approve_position_for_device: {
    no: 'Gi appen tilgang til posisjonen din i telefonens innstillinger.',
    sv: 'Ge appen tillgång till din plats i telefonens inställningar.',
    en: 'Allow the app to use your location in the phone’s settings.',
  },
  settings: { no: 'Innstillinger', sv: 'Inställningar', en: 'Settings' },
  settings_later: { no: 'Senere', sv: 'Senare', en: 'Later' },

  train_table_changes: { no: 'Nye togtider', sv: 'Nya tågtider', en: 'New train times' },
  train_table_changes_info: {
    no: 'Rutetabellen er endret. Sjekk når toget ditt går.',
    sv: 'Tidtabellen har ändrats. Kontrollera när ditt tåg går.',
    en: 'The timetable has changed. Check when your train leaves.',
  },
  remove: { no: 'Fjern', sv: 'Ta bort', en: 'Remove' },
  read_more: { no: 'Les mer', sv: 'Läs mer', en: 'Read more' },

  favorite_log_in_modal: {
    no: 'Logg inn for å lagre favoritter',
    sv: 'Logga in för att spara favoriter',
    en: 'Log in to save favourites',
  },
  my_places_log_in_modal: {
    no: 'Logg inn for å lagre steder',
    sv: 'Logga in för att spara platser',
    en: 'Log in to save places',
  },
  favorites: { no: 'Favoritter', sv: 'Favoriter', en: 'Favourites' },
  my_places: { no: 'Mine steder', sv: 'Mina platser', en: 'My places' },
  change: { no: 'Endre', sv: 'Ändra', en: 'Change' },
  something_went_wrong: {
    no: 'Noe gikk galt. Prøv igjen senere.',
    sv: 'Något gick fel. Försök igen senare.',
    en: 'Something went wrong. Please try again later.',
  },
  add_favorite_button_text: { no: 'Legg til favoritt', sv: 'Lägg till favorit', en: 'Add favourite' },
  add_route_as_favorite: {
    no: 'Lagre strekningen du reiser mest, så ser du neste avgang her.',
    sv: 'Spara sträckan du reser oftast, så ser du nästa avgång här.',
    en: 'Save the route you travel most, and see its next departure here.',
  },
  bookmarked_itinerary: { no: 'Husket reise', sv: 'Sparad resa', en: 'Remembered journey' },
  bookmark_expired_in_short_lived: {
    no: 'Reisen finnes ikke lenger. Søk på nytt for å finne en annen.',
    sv: 'Resan finns inte längre. Sök igen för att hitta en annan.',
    en: 'This journey no longer exists. Search again to find another.',
  },
  to: { no: 'til', sv: 'till', en: 'to' },

  shortcuts: { no: 'Snarveier', sv: 'Genvägar', en: 'Shortcuts' },
  taxi_entrance_title: { no: 'Taxi', sv: 'Taxi', en: 'Taxi' },
  taxi_entrance_text: {
    no: 'Bestill til og fra stasjonen',
    sv: 'Boka till och från stationen',
    en: 'To and from the station',
  },
  loyalty_program_entrance_title: { no: 'Canopy', sv: 'Canopy', en: 'Canopy' },
  loyalty_program_entrance_description: {
    no: 'Fordeler når du reiser',
    sv: 'Förmåner när du reser',
    en: 'Benefits when you travel',
  },
  loyalty_program_entrance_description_sv: {
    no: 'Fordeler når du reiser i Sverige',
    sv: 'Förmåner när du reser i Sverige',
    en: 'Benefits when you travel in Sweden',
  },
  christmas_calendar_settings: { no: 'Julekalender', sv: 'Julkalender', en: 'Christmas calendar' },
  christmas_calendar_description: { no: 'Åpne dagens luke', sv: 'Öppna dagens lucka', en: 'Open today’s door' },

  active: { no: 'Aktiv', sv: 'Aktiv', en: 'Active' },
  active_in: { no: 'Gyldig fra kl.', sv: 'Giltig från kl.', en: 'Valid from' },
  valid: { no: 'Gyldig', sv: 'Giltig', en: 'Valid' },
  unknown_status: { no: 'Ukjent status', sv: 'Okänd status', en: 'Unknown status' },
  expired_text: { no: 'Utløp', sv: 'Gick ut', en: 'Expired' },
  expires_text: {
    // The unit is inserted unchanged, neither translated nor inflected, so pass a word in the
    // current language. The entries `days`, `hours` and `minutes` fit: 2 and 't' give "Utløper om
    // 2 t". The entry `months` and those ending in `_remaining` don't, because their texts bring
    // their own number: 2 with "2 måneder" would give "Utløper om 2 2 måneder". The amount isn't
    // checked either, so zero or a negative number is printed as it stands; `expired_text` is the
    // entry for a time that has passed.
    no: (amount: number, unit: string) => `Utløper om ${amount} ${unit}`,
    // Takes its arguments in the same order as the other two, because a caller gets whichever
    // function belongs to the current language. A unit looked up in the same render is then
    // Swedish as well: 2 and 'tim' give "Går ut om 2 tim", and 1 and 'dygn' give "Går ut om 1
    // dygn".
    sv: (amount: number, unit: string) => `Går ut om ${amount} ${unit}`,
    // The English units are abbreviations, so one text serves for any amount: "Expires in 1 h" and
    // "Expires in 2 h". A full word such as 'hour' would have to be put in the plural by the
    // caller. The template adds the space between amount and unit, so the unit should have none of
    // its own.
    en: (amount: number, unit: string) => `Expires in ${amount} ${unit}`,
  },
  and: { no: 'og', sv: 'och', en: 'and' },
  // Words that stand after any number, one too.
  days: { no: 'døgn', sv: 'dygn', en: 'd' },
  hours: { no: 't', sv: 'tim', en: 'h' },
  minutes: { no: 'min', sv: 'min', en: 'min' },
  months: {
    no: inPlural('måned', 'måneder'),
    sv: inPlural('månad', 'månader'),
    en: inPlural('month', 'months'),
  },
  months_remaining: {
    no: inPlural('måned igjen', 'måneder igjen'),
    sv: inPlural('månad kvar', 'månader kvar'),
    en: inPlural('month left', 'months left'),
  },
  days_remaining: {
    no: inPlural('dag igjen', 'dager igjen'),
    sv: inPlural('dag kvar', 'dagar kvar'),
    en: inPlural('day left', 'days left'),
  },
  hours_remaining: {
    no: inPlural('time igjen', 'timer igjen'),
    sv: inPlural('timme kvar', 'timmar kvar'),
    en: inPlural('hour left', 'hours left'),
  },
  minutes_remaining: {
    no: inPlural('minutt igjen', 'minutter igjen'),
    sv: inPlural('minut kvar', 'minuter kvar'),
    en: inPlural('minute left', 'minutes left'),
  },
  under_a_minute_remaining: {
    no: inPlural('sekund igjen', 'sekunder igjen'),
    sv: inPlural('sekund kvar', 'sekunder kvar'),
    en: inPlural('second left', 'seconds left'),
  },
  single_ticket: { no: 'Enkeltbillett', sv: 'Enkelbiljett', en: 'Single ticket' },
  received_single_ticket: { no: 'Mottatt enkeltbillett', sv: 'Mottagen enkelbiljett', en: 'Received single ticket' },
  trip_title: { no: 'Reise', sv: 'Resa', en: 'Journey' },
  get_the_ticket: { no: 'Hent billetten', sv: 'Hämta biljetten', en: 'Get the ticket' },
  transfer_ticket_acc_label: {
    no: 'Hent billetten til denne telefonen',
    sv: 'Hämta biljetten till den här telefonen',
    en: 'Move the ticket to this phone',
  },
  taxi_ordered: { no: 'Taxi bestilt', sv: 'Taxi bokad', en: 'Taxi ordered' },
  taxi_on_its_way: { no: 'Taxien er på vei', sv: 'Taxin är på väg', en: 'Your taxi is on its way' },
  taxi_arrived: { no: 'Taxien har kommet', sv: 'Taxin är framme', en: 'Your taxi has arrived' },
  taxi_passenger_on_board: { no: 'Du er på vei', sv: 'Du är på väg', en: 'You are on your way' },
  taxi_complete: { no: 'Turen er ferdig', sv: 'Resan är slut', en: 'The ride is over' },
  taxi_canceled: { no: 'Taxien er avbestilt', sv: 'Taxin är avbokad', en: 'The taxi is cancelled' },
  validation_modal: { no: 'Velg billett', sv: 'Välj biljett', en: 'Choose a ticket' },

  app_survey_banner_title: {
    no: 'Hva synes du om appen?',
    sv: 'Vad tycker du om appen?',
    en: 'How do you like the app?',
  },
  app_survey_banner_subtitle: {
    no: 'Svar på noen korte spørsmål.',
    sv: 'Svara på några korta frågor.',
    en: 'Answer a few short questions.',
  },
  app_survey_start_button: { no: 'Svar nå', sv: 'Svara nu', en: 'Answer now' },
  app_survey_banner_thank_you_title: { no: 'Takk for svaret', sv: 'Tack för svaret', en: 'Thank you for your answer' },
  app_survey_banner_thank_you_subtitle: {
    no: 'Det hjelper oss å gjøre appen bedre.',
    sv: 'Det hjälper oss att göra appen bättre.',
    en: 'It helps us improve the app.',
  },

  change_language_header: { no: 'Språk', sv: 'Språk', en: 'Language' },
  change_region_header: { no: 'Region', sv: 'Region', en: 'Region' },
  location: { no: 'Posisjon', sv: 'Plats', en: 'Location' },
  notifications: { no: 'Varsler', sv: 'Aviseringar', en: 'Notifications' },
  cookies: { no: 'Informasjonskapsler', sv: 'Cookies', en: 'Cookies' },
  allowed: { no: 'Tillatt', sv: 'Tillåtet', en: 'Allowed' },
  not_allowed: { no: 'Ikke tillatt', sv: 'Inte tillåtet', en: 'Not allowed' },
  not_given: { no: 'Ikke valgt', sv: 'Inte valt', en: 'Not chosen' },
  accept_all_cookies: { no: 'Alle godtatt', sv: 'Alla godkända', en: 'All accepted' },
  statistics_and_analysis_cookies: {
    no: 'Statistikk og analyse',
    sv: 'Statistik och analys',
    en: 'Statistics and analysis',
  },
  marketing_cookies: { no: 'Markedsføring', sv: 'Marknadsföring', en: 'Marketing' },
  only_necessary_cookies: { no: 'Bare nødvendige', sv: 'Endast nödvändiga', en: 'Only necessary' },
  change_location: { no: 'Endre tilgang til posisjon', sv: 'Ändra åtkomst till plats', en: 'Change location access' },
  change_notification: { no: 'Endre varsler', sv: 'Ändra aviseringar', en: 'Change notifications' },
  enable_location: {
    no: 'Slå på posisjon for appen i telefonens innstillinger.',
    sv: 'Slå på plats för appen i telefonens inställningar.',
    en: 'Turn on location for the app in the phone’s settings.',
  },
  disable_location: {
    no: 'Slå av posisjon for appen i telefonens innstillinger.',
    sv: 'Stäng av plats för appen i telefonens inställningar.',
    en: 'Turn off location for the app in the phone’s settings.',
  },
  enable_push: {
    no: 'Slå på varsler fra appen i telefonens innstillinger.',
    sv: 'Slå på aviseringar från appen i telefonens inställningar.',
    en: 'Turn on notifications from the app in the phone’s settings.',
  },
  disable_push: {
    no: 'Slå av varsler fra appen i telefonens innstillinger.',
    sv: 'Stäng av aviseringar från appen i telefonens inställningar.',
    en: 'Turn off notifications from the app in the phone’s settings.',
  },
  go_to_settings: { no: 'Gå til innstillinger', sv: 'Gå till inställningar', en: 'Go to settings' },
  cancel: { no: 'Avbryt', sv: 'Avbryt', en: 'Cancel' },
  christmas_spirit: { no: 'Julestemning', sv: 'Julstämning', en: 'Christmas spirit' },
  on: { no: 'På', sv: 'På', en: 'On' },
  off: { no: 'Av', sv: 'Av', en: 'Off' },
  app_version: { no: 'Versjon', sv: 'Version', en: 'Version' },

  change_password: { no: 'Endre passord', sv: 'Byt lösenord', en: 'Change password' },
  communication_settings: { no: 'Kommunikasjon', sv: 'Kommunikation', en: 'Communication settings' },
  privacy_and_my_data: {
    no: 'Mine data og personvern',
    sv: 'Mina data och min integritet',
    en: 'My data and privacy',
  },
  log_out: { no: 'Logg ut', sv: 'Logga ut', en: 'Log out' },
});
