import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { personWords } from '../../../core/texts/personWords';
import { purchaseWords } from '../../../travel/orders/purchaseWords';
import { ticketWords } from '../../../travel/trips/ticketWords';
import { noProductsFound } from '../../period-purchase/seasonTicketPurchaseTexts';

export const flexTicketTexts = createTextWithBundle({
  search_screen_title: ticketWords.flex_ticket,
  summary_screen_title: purchaseWords.summary,
  contact_info_screen_title: personWords.contact_information,
  travel_between: { no: 'Reis mellom', sv: 'Resa mellan', en: 'Travel between' },
  choose_ticket: { no: 'Velg antall klipp', sv: 'Välj biljett', en: 'Choose ticket' },
  no_products_found: noProductsFound,
  go_to_payment: purchaseWords.go_to_payment,
  continue: buttonWords.continue,
  valid_for_6_months: {
    no: 'Gyldig i 6 måneder fra starttidspunkt',
    sv: 'Giltig i 6 månader från starttid',
    en: 'Valid for 6 months from start time',
  },
  for_train: { no: 'for tog', sv: 'för tåg', en: 'for trains' },
  flex_ticket: ticketWords.flex_ticket,
  choose_startdate: { no: 'Velg starttid', sv: 'Välj starttid', en: 'Choose start time' },
  flex_ticket_validity: {
    no: 'Flexbilletten er gyldig i 6 måneder fra startdato.',
    sv: 'Flexbiljetten är giltig i 6 månader från startdatum.',
    en: 'Flex tickets are valid for 6 months from their start date.',
  },
  read_more_about_flex_ticket: {
    no: 'Les mer om flexbillett.',
    sv: 'Läs mer om flexbiljett',
    en: 'Read more about flex tickets',
  },
  close: buttonWords.close,
  flex_ticket_explanation: {
    no: 'Med flexbillett kjøper du 10, 20 eller 40 enkeltbilletter til en rabattert pris. Flexbilletten er gyldig i 6 måneder fra startdatoen du velger i appen.',
    sv: 'Med flexbiljett köper du 10, 20 eller 40 enkelbiljetter till rabatterat pris. Flexbiljetten är giltig i 6 månader från startdatumet som du väljer i appen.',
    en: 'A flex ticket lets you buy 10, 20 or 40 single tickets at a discounted price. Flex tickets are valid for 6 months from the start date selected in the app.',
  },
  flex_ticket_link_text: {
    no: 'Les alle vilkårene på vår svenske nettside',
    sv: 'Läs alla villkor på vår svenska webbplats',
    en: 'Read the full terms and conditions on our Swedish website',
  },
  valid_from: ticketWords.valid_from,
  between: {
    no: (from: string, to: string) => `Mellom ${from} og ${to}`,
    sv: (from: string, to: string) => `Mellan ${from} och ${to}`,
    en: (from: string, to: string) => `Between ${from} and ${to}`,
  },
});
