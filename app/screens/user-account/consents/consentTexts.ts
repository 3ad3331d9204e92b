import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { featureWords } from '../../../core/texts/featureWords';

export const consentTexts = createTextWithBundle({
  screen_title: featureWords.communication_settings,
  title_bar: { no: 'Kommunikasjonsinnstillinger', sv: 'Kommunikationsinställningar', en: 'Communication settings' },
  error_fetching_or_updating_consents: {
    no: 'Noe gikk feil. Vennligst oppdater siden, og prøv igjen.',
    sv: 'Något gick fel. Vänligen uppdatera sidan och försök igen.',
    en: 'Something went wrong. Pull to refresh the page, and try again.',
  },
  pull_to_refresh: { no: 'Dra for å oppdatere', sv: 'Dra för att uppdatera', en: 'Pull to refresh' },
  loyalty_marketing_consent_title: featureWords.canopy,
  loyalty_membership_description_1: { no: 'Du har akseptert ', sv: 'Du har accepterat ', en: 'You have accepted ' },
  loyalty_membership_description_2: {
    no: 'medlemsvilkårene',
    sv: 'medlemsvillkoren',
    en: 'the terms and conditions of membership',
  },
  membership_terms_egress_url: { no: 'canopy', sv: 'canopy', en: 'canopy' },
  marketing_consent_title: { no: 'Kommunikasjon', sv: 'Kommunikation', en: 'Communications' },
  marketing_consent_read_more: { no: 'Mer informasjon', sv: 'Mer information', en: 'Further information' },
  consent_communcation_tavogruppen_switch_label: {
    no: 'Samtykke til kommunikasjon med Tavogruppen',
    sv: 'Samtycke till kommunikation med Tavogruppen',
    en: 'Consent communication with The Tavo Group',
  },
  tavogruppen_consists_of: {
    no: 'Tavogruppen består av',
    sv: 'Tavogruppen består av',
    en: 'The Tavo Group consists of',
  },
  accept_by_joining: {
    no: 'Ved å bli medlem godtar du ',
    sv: 'Genom att bli medlem godkänner du ',
    en: 'By joining you accept ',
  },
});
