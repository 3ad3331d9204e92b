import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { getPageInAllLanguages } from '../taxiTexts';

export const taxiConfirmationTexts = createTextWithBundle({
  and: { no: ' og ', sv: ' och ', en: ' and ' },
  confirm: buttonWords.confirm,
  change: buttonWords.change,
  cancelOrderHeader: {
    no: 'Vil du avbryte bestillingen?',
    sv: 'Vill du avbryta beställningen?',
    en: 'Do you want to stop ordering?',
  },
  cancelOrder: { no: 'Da må du begynne på nytt.', sv: 'Då måste du börja om.', en: 'You would have to start again.' },
  cancelOrderButtonPrimary: { no: 'Avbryt', sv: 'Avbryt', en: 'Stop' },
  cancelOrderButtonSecondary: { no: 'Fortsett', sv: 'Fortsätt', en: 'Go on' },
  init_payment_error_header: {
    no: 'Betalingen kom ikke i gang',
    sv: 'Betalningen kom inte igång',
    en: 'The payment didn’t start',
  },
  init_payment_error_body: {
    no: 'Prøv igjen. Du betaler bare én gang.',
    sv: 'Försök igen. Du betalar bara en gång.',
    en: 'Try again. You only pay once.',
  },
  addPhoneNumber: { no: 'Legg til mobilnummer', sv: 'Lägg till mobilnummer', en: 'Add your mobile number' },
  missing_number: {
    no: 'Sjåføren trenger et norsk mobilnummer for å nå deg.',
    sv: 'Föraren behöver ett norskt mobilnummer för att nå dig.',
    en: 'The driver needs a Norwegian mobile number to reach you.',
  },
  not_valid_input: {
    no: 'Skriv åtte sifre som begynner med 4 eller 9.',
    sv: 'Skriv åtta siffror som börjar med 4 eller 9.',
    en: 'Write eight digits that begin with 4 or 9.',
  },
  message_to_car_long: {
    no: 'Skriv en melding til bilen',
    sv: 'Skriv ett meddelande till bilen',
    en: 'Write a message to the car',
  },
  message_to_car_button_accessibility: {
    no: 'Skriv en melding til bilen',
    sv: 'Skriv ett meddelande till bilen',
    en: 'Write a message to the car',
  },
  message_to_car_about_pickup: {
    no: 'Melding om hentingen',
    sv: 'Meddelande om hämtningen',
    en: 'Message about the pickup',
  },
  message_to_car_short: { no: 'Melding til bilen', sv: 'Meddelande till bilen', en: 'Message to the car' },
  message_to_car_NB: {
    no: 'Meldingen gjelder bare der du blir hentet. Andre behov avtaler du med selskapet.',
    sv: 'Meddelandet gäller bara där du hämtas. Andra behov avtalar du med bolaget.',
    en: 'The message is only about where you are picked up. Arrange other needs with the company.',
  },
  write_message: { no: 'Skriv melding', sv: 'Skriv meddelande', en: 'Write a message' },
  confirm_message_to_driver: {
    no: 'Bekreft melding til sjåføren',
    sv: 'Bekräfta meddelande till föraren',
    en: 'Confirm the message to the driver',
  },
  additional_needs: { no: 'Andre behov', sv: 'Andra behov', en: 'Other needs' },
  additional_needs_info: {
    no: 'Trenger du barnesete, stor bil eller hjelp? Kontakt selskapet før du bestiller.',
    sv: 'Behöver du barnstol, stor bil eller hjälp? Kontakta bolaget innan du beställer.',
    en: 'Do you need a child seat, a large car or help? Contact the company before you order.',
  },
  purchaseDeclaration: {
    no: 'Når du bestiller, godtar du ',
    sv: 'När du beställer godkänner du ',
    en: 'By ordering you accept the ',
  },
  privacyPolicy: { no: 'personvernerklæringen', sv: 'integritetspolicyn', en: 'privacy policy' },
  conditionsOfCarriage: { no: 'vilkårene for taxi', sv: 'villkoren för taxi', en: 'conditions for taxis' },
  conditions_of_no_show: {
    no: '. Møter du ikke opp, kan du måtte betale et gebyr.',
    sv: '. Om du inte kommer kan du få betala en avgift.',
    en: '. If you don’t turn up, you may have to pay a fee.',
  },
  privacyPolicyLink: getPageInAllLanguages('/personvern'),
  phone_number_not_saved: {
    no: 'Vi fikk ikke bekreftet at nummeret ble lagret. Prøv igjen.',
    sv: 'Vi fick ingen bekräftelse på att numret sparades. Försök igen.',
    en: 'We couldn’t confirm that the number was saved. Try again.',
  },
  start_unclear: {
    no: 'Vi vet ikke om betalingen kom i gang',
    sv: 'Vi vet inte om betalningen kom igång',
    en: 'We don’t know whether the payment started',
  },
  nothing_ordered_offline: {
    no: 'Ingen taxi er bestilt. Prøv igjen når du har nett.',
    sv: 'Ingen taxi är beställd. Försök igen när du har nät.',
    en: 'No taxi has been ordered. Try again when you are online.',
  },
  pay_with_vipps: { no: 'Betal med Vipps', sv: 'Betala med Vipps', en: 'Pay with Vipps' },
});
