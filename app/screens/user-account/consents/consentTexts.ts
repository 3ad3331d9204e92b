import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const consentTexts = createTextWithBundle({
  screen_title: { no: 'Kommunikasjon', sv: 'Kommunikation', en: 'Communication settings' },
  title_bar: { no: 'Kommunikasjonsinnstillinger', sv: 'Kommunikationsinställningar', en: 'Communication settings' },
  error_fetching_or_updating_consents: {
    no: 'Noe gikk feil. Vennligst oppdater siden, og prøv igjen.',
    sv: 'Något gick fel. Vänligen uppdatera sidan och försök igen.',
    en: 'Something went wrong. Pull to refresh the page, and try again.',
  },
  pull_to_refresh: { no: 'Dra for å oppdatere', sv: 'Dra för att uppdatera', en: 'Pull to refresh' },
  loyalty_marketing_consent_title: { no: 'Canopy', sv: 'Canopy', en: 'Canopy' },
  loyalty_membership_description_1: { no: 'Du har akseptert ', sv: 'Du har accepterat ', en: 'You have accepted ' },
  loyalty_membership_description_2: {
    no: 'medlemsvilkårene',
    sv: 'medlemsvillkoren',
    en: 'the terms and conditions of membership',
  },
  membership_terms_egress_url: { no: 'canopy', sv: 'canopy', en: 'canopy' },
  loyalty_membership_button: {
    no: 'Meld meg ut av Canopy',
    sv: 'Jag vill avsluta mitt medlemskap i Canopy',
    en: 'Opt out of Canopy',
  },
  marketing_consent_title: { no: 'Kommunikasjon', sv: 'Kommunikation', en: 'Communications' },
  marketing_consent_read_more: { no: 'Mer informasjon', sv: 'Mer information', en: 'Further information' },
  loyalty_membership_alert_title: {
    no: 'Vil du melde deg ut\nav Canopy?',
    sv: 'Vill du säga upp ditt\nmedlemskap i Canopy?',
    en: 'Do you want to opt\nout of Canopy?',
  },
  loyalty_membership_alert_description: {
    no: 'Du mister da tilgang til aviser, magasiner og miljøregnskapet ditt',
    sv: 'Du kommer då inte längre att ha tillgång till tidningar, tidskrifter och din miljööversikt',
    en: 'If you do, you will lose access to newspapers, magazines and environmental footprint overview',
  },
  loyalty_membership_alert_ok_button: { no: 'Meld meg ut', sv: 'Avregistrera mig', en: 'Opt out' },
  loyalty_membership_alert_cancel_button: { no: 'Avbryt', sv: 'Avbryt', en: 'Cancel' },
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
  canopy_membership_information: {
    no: 'Så lenge du er medlem kan Tavo oppdatere deg på for eksempel e-post om fordeler, nyheter og innhold i kundeprogrammet.',
    sv: 'Så länge du är medlem kan Tavo hålla dig uppdaterad via exempelvis e-post om förmåner, nyheter och innehåll i kundprogrammet.',
    en: 'While you remain a member, Tavo can send you updates by email and other means about benefits, news and features of the rewards programme.',
  },
  accept_by_joining: {
    no: 'Ved å bli medlem godtar du ',
    sv: 'Genom att bli medlem godkänner du ',
    en: 'By joining you accept ',
  },
});
