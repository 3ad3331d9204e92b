import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { featureWords } from '../../core/texts/featureWords';
import { requestWords } from '../../core/texts/requestWords';
import { journeyWords } from '../../travel/legs/journeyWords';

/** Texts about train alerts. */
export const pushSubscriptionTexts = createTextWithBundle({
  notifications: { no: 'Togvarsler', sv: 'Tågaviseringar', en: 'Train alerts' },
  signed_out: {
    no: 'Du er logget ut. Logg inn for å se togvarslene dine',
    sv: 'Du är utloggad. Logga in för att se dina tågaviseringar',
    en: 'You’re logged out. Log in to see your train alerts',
  },
  info_about_push: { no: 'Om togvarsler', sv: 'Om tågaviseringar', en: 'About train alerts' },
  push_info_title: { no: 'Få beskjed før du drar', sv: 'Få besked innan du åker', en: 'Know before you leave' },
  push_info_settings_text: {
    no: 'Vi sier fra når togene dine er forsinket, innstilt eller kjører annerledes. Du velger strekning, dager og klokkeslett. Varslene kommer på telefonene der du er logget inn.',
    sv: 'Vi säger till när dina tåg är försenade, inställda eller går annorlunda. Du väljer sträcka, dagar och tider. Aviseringarna kommer till de telefoner där du är inloggad.',
    en: 'We tell you when your trains are late, cancelled or run differently. You choose the route, the days and the hours. The alerts come to the phones where you are logged in.',
  },

  no_messages_title: {
    no: 'Skal vi følge med på toget ditt?',
    sv: 'Ska vi hålla koll på ditt tåg?',
    en: 'Shall we keep an eye on your train?',
  },
  no_messages_text: {
    no: 'Velg en strekning, så får du beskjed om forsinkelser og innstillinger før du går hjemmefra.',
    sv: 'Välj en sträcka, så får du besked om förseningar och inställda tåg innan du går hemifrån.',
    en: 'Choose a route, and we’ll tell you about delays and cancellations before you leave home.',
  },
  add: buttonWords.add,
  fetch_subscription_failed_because_technical_error: {
    no: 'Vi fikk ikke hentet togvarslene dine. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta dina tågaviseringar. Kontrollera att du har nät.',
    en: 'We couldn’t get your train alerts. Check that you are online.',
  },

  allow_notifications_title: { no: 'Tillat varsler', sv: 'Tillåt aviseringar', en: 'Allow notifications' },
  allow_notifications_before_creating_subscription: {
    no: 'Telefonen må få vise varsler fra Tavo for at vi skal kunne si fra om togene dine.',
    sv: 'Telefonen måste få visa aviseringar från Tavo för att vi ska kunna säga till om dina tåg.',
    en: 'Your phone must show notifications from Tavo for us to tell you about your trains.',
  },
  allow: { no: 'Tillat', sv: 'Tillåt', en: 'Allow' },
  later: buttonWords.later,

  add_notification: { no: 'Nytt togvarsel', sv: 'Ny tågavisering', en: 'New train alert' },
  favorites: featureWords.favourites,
  recent_searches: { no: 'Siste reisesøk', sv: 'Senaste resesök', en: 'Recent journey searches' },
  recent: journeyWords.recent_places,
  train_route: { no: 'Togstrekning', sv: 'Tågsträcka', en: 'Train route' },
  continue: buttonWords.continue,

  from: journeyWords.from,
  to: journeyWords.to_lower_case,
  when_do_you_want_push_notifications: {
    no: 'Når vil du ha varsler?',
    sv: 'När vill du ha aviseringar?',
    en: 'When do you want alerts?',
  },
  days: { no: 'Dager', sv: 'Dagar', en: 'Days' },
  chosen: { no: 'valgt:', sv: 'valda:', en: 'chosen:' },
  none: { no: 'ingen', sv: 'inga', en: 'none' },
  no_days_error: { no: 'Velg minst én dag.', sv: 'Välj minst en dag.', en: 'Choose at least one day.' },
  choose_train: { no: 'Hvilke tog?', sv: 'Vilka tåg?', en: 'Which trains?' },
  subscribedLines: { no: 'Tog', sv: 'Tåg', en: 'Trains' },
  save_subscription_failed_because_no_lines_chosen: {
    no: 'Velg minst ett tog.',
    sv: 'Välj minst ett tåg.',
    en: 'Choose at least one train.',
  },
  save_subscription_failed_because_no_lines_available: {
    no: 'Vi fant ingen direkte tog. Må du bytte, lager du ett varsel for hvert tog. Ellers kan du prøve andre dager eller klokkeslett.',
    sv: 'Vi hittade inga direkta tåg. Måste du byta skapar du en avisering för varje tåg. Annars kan du prova andra dagar eller tider.',
    en: 'We found no direct trains. If you have to change, make one alert for each train. Otherwise, try other days or hours.',
  },
  no_alerts_for_lines: {
    no: 'Vi kan ikke varsle om disse togene ennå.',
    sv: 'Vi kan inte skicka aviseringar om de här tågen än.',
    en: 'We can’t send alerts about these trains yet.',
  },
  save_subscription_failed_because_technical_error: {
    no: 'Vi fikk ikke hentet togene. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta tågen. Kontrollera att du har nät.',
    en: 'We couldn’t get the trains. Check that you are online.',
  },
  save: buttonWords.save,
  save_push_accessibility: { no: 'Lagre togvarselet', sv: 'Spara tågaviseringen', en: 'Save the train alert' },
  delete: buttonWords.delete,
  delete_accessibility: { no: 'Slett togvarselet', sv: 'Ta bort tågaviseringen', en: 'Delete the train alert' },
  something_went_wrong: requestWords.something_went_wrong,
  try_again_later: {
    no: 'Valgene dine er her fortsatt. Prøv igjen om litt.',
    sv: 'Dina val finns kvar. Försök igen om en stund.',
    en: 'Your choices are still here. Try again in a while.',
  },
});

export const weekdayTexts = createTextWithBundle({
  weekdays: { no: 'Hverdager', sv: 'Vardagar', en: 'Weekdays' },
  weekends: { no: 'Helg', sv: 'Helg', en: 'Weekend' },
  daily: { no: 'Daglig', sv: 'Dagliga', en: 'Daily' },
  custom_days: { no: 'enkelte dager', sv: 'enskilda dagar', en: 'some days' },
  monday: { no: 'man', sv: 'mån', en: 'Mon' },
  tuesday: { no: 'tirs', sv: 'tis', en: 'Tues' },
  wednesday: { no: 'ons', sv: 'ons', en: 'Wed' },
  thursday: { no: 'tors', sv: 'tors', en: 'Thu' },
  friday: { no: 'fre', sv: 'fre', en: 'Fri' },
  saturday: { no: 'lør', sv: 'lör', en: 'Sat' },
  sunday: { no: 'søn', sv: 'sön', en: 'Sun' },
});
