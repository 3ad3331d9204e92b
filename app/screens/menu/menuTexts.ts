import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { featureWords } from '../../core/texts/featureWords';
import { myPlacesWords } from '../../travel/places/myPlacesWords';
import { ticketWords } from '../../travel/trips/ticketWords';

/** Titles of the menu's screens and names of its entries. */
export const menuTexts = createTextWithBundle({
  log_in: buttonWords.log_in,
  my_profile: { no: 'Min profil', sv: 'Min profil', en: 'My profile' },
  tickets: { no: 'Mine billetter og reiser', sv: 'Mina biljetter och resor', en: 'My tickets and trips' },
  loyalty: featureWords.canopy,
  notifications: { no: 'Varsler', sv: 'Aviseringar', en: 'Notifications' },
  my_favorites: featureWords.favourites,
  train_alerts: { no: 'Togvarsler', sv: 'Tågaviseringar', en: 'Train alerts' },
  my_places: myPlacesWords.my_places,
  menu_settings: { no: 'Innstillinger', sv: 'Inställningar', en: 'Settings' },
  help_and_contact: { no: 'Hjelp og kontakt', sv: 'Hjälp och kontakt', en: 'Help and contact' },
  give_us_your_feedback_from_menu: { no: 'Gi oss tilbakemelding', sv: 'Ge oss feedback', en: 'Give us feedback' },
  developer: { no: 'Utviklerverktøy', sv: 'Utvecklarverktyg', en: 'Developer tools' },
  orbel_components: { no: 'Orbel komponenter', sv: 'Orbel komponenter', en: 'Orbel components' },
  menu: { no: 'Meny', sv: 'Meny', en: 'Menu' },
  privacy_and_my_data: { no: 'Mine data og personvern', sv: 'Mina data och min integritet', en: 'My data and privacy' },
  change_language_header: { no: 'Språk', sv: 'Språk', en: 'Language' },
  change_region_header: { no: 'Region', sv: 'Region', en: 'Region' },
  startTab_header: { no: 'Startfane', sv: 'Startflik', en: 'Start tab' },
  profile: { no: 'Profil', sv: 'Profil', en: 'Profile' },
  your_details: { no: 'Min informasjon', sv: 'Min information', en: 'My information' },
  my_payment: { no: 'Mine betalingskort', sv: 'Mina betalningskort', en: 'My payment cards' },
  change_password: { no: 'Endre passord', sv: 'Byt lösenord', en: 'Change password' },
  communication_settings: featureWords.communication_settings,
  employee_ticket: ticketWords.employee_ticket,
  nets_terminal: { no: 'Betalingskort', sv: 'Betalkort', en: 'Payment card' },
  local_content_button_accessibility_label: {
    no: 'Gå til nedlastet medieinnhold.',
    sv: 'Gå till nedladdat medieinnehåll.',
    en: 'Go to downloaded media content.',
  },
  local_media_content: { no: 'Nedlastet innhold', sv: 'Nedladdat innehåll', en: 'Downloaded content' },
  audio: { no: 'Lyd', sv: 'Ljud', en: 'Audio' },
  receipt_preference: { no: 'Kvitteringspreferanse', sv: 'Kvittoinställning', en: 'Receipt preference' },
  family_and_friends: { no: 'Familie og venner', sv: 'Familj och vänner', en: 'Family and friends' },
  passenger_details: { no: 'Passasjerdetaljer', sv: 'Passagerardetaljer', en: 'Passenger details' },
  discount_agreements: { no: 'Mine rabattordninger', sv: 'Mina rabattprogram', en: 'My discount agreements' },
  reis: { no: 'Reis', sv: 'Reis', en: 'Reis' },
  skyss_discount: { no: 'Skyss reiserabatt', sv: 'Skyss reserabatt', en: 'Skyss travel discount' },
  local_ticket: { no: 'Lokalbillett', sv: 'Lokalbillett', en: 'Lokalbillett' },
  delete_profile: { no: 'Slette profil', sv: 'Radera profil', en: 'Delete profile' },
  change_location: { no: 'Endre posisjon', sv: 'Ändra position', en: 'Change location' },
  change_notification: { no: 'Endre varsler', sv: 'Ändra aviseringar', en: 'Change notifications' },
});
