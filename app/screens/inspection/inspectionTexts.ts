import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from '../../travel/legs/journeyWords';
import { ticketWords } from '../../travel/trips/ticketWords';

export const inspectionTexts = createTextWithBundle({
  qr_code: { no: 'Billettkontroll', sv: 'Biljettkontroll', en: 'Ticket inspection' },
  show_qr_code: { no: 'Vis QR-kode', sv: 'Visa QR-kod', en: 'Show QR code' },
  picture_of_the_day: { no: 'Dagens bilde', sv: 'Dagens bild', en: 'Picture of the day' },
  show_picture_of_the_day: { no: 'Vis dagens bilde', sv: 'Visa dagens bild', en: 'Show picture of the day' },
  reference_number: { no: 'Referansenummer', sv: 'Referensnummer', en: 'Reference number' },
  validation_data_failed_title: {
    no: 'Klarte ikke hente valideringsdata',
    sv: 'Det gick inte att hämta valideringsdata',
    en: "Couldn't fetch validationdata",
  },
  missing_validation_season_ticket: {
    no: 'Vi klarer ikke å hente QR-koden for billetten akkurat nå, mest sannsynlig på grunn av en midlertidig teknisk feil.\n            \n\nKontakt kundeservice hvis feilen ikke blir borte snart.',
    sv: 'Vi kan inte hämta biljettens QR-kod just nu, troligen på grund av ett tillfälligt tekniskt fel.\n            \n\nKontakta kundservice om felet inte försvinner.',
    en: "We can't retrieve your ticket's QR code right now, most likely due to a temporary technical issue.\n        \n\nPlease contact Customer Service if the problem persists.",
  },
  validation_data_failed_button: { no: 'Prøv på nytt', sv: 'Försök igen', en: 'Try again' },
  validate_ticket_heading: {
    no: 'Du er i ferd med å\nkontrollere billetten',
    sv: 'Du är på väg att\nkontrollera biljetten',
    en: 'You are about to \nscan this ticket',
  },
  validate_ticket_text: {
    no: 'Kontrollerte billetter kan ikke avbestilles.',
    sv: 'Biljetten kan därefter inte avbeställas',
    en: 'Please note that scanned tickets cannot be cancelled.',
  },
  close: buttonWords.close,
  seat: journeyWords.seat,
  accessibility_text_line: { no: 'Linjenavn', sv: 'Linjenamn', en: 'Line name' },
  zone: { no: 'Sone', sv: 'Zon', en: 'Zone' },
  pdf_available_text: { no: 'Vis PDF-billett', sv: 'Visa PDF-biljett', en: 'Show PDF ticket' },
  valid_from: ticketWords.valid_from,
  car: journeyWords.car,
  floor: { no: 'etasje', sv: 'våning', en: 'floor' },
  sleep_compartment: { no: 'Kupé', sv: 'Kupé', en: 'Compartment' },
  tickets: { no: 'billetter', sv: 'biljetter', en: 'tickets' },
  scan_ticket: { no: 'Kontroller billett', sv: 'Kontrollera biljetten', en: 'Scan ticket' },
  check_ticket_description: {
    no: 'Du er i ferd med å kontrollere billetten. Kontrollerte billetter kan ikke avbestilles. ',
    sv: 'Du är på väg att kontrollera biljetten. Kontrollerade biljetter kan inte avbokas.',
    en: "You're about to scan the ticket. Scanned tickets cannot be canceled.",
  },
  slide_to_scan: { no: 'Skyv for å kontrollere', sv: 'Skjut för kontroll', en: 'Slide to control' },
  scanned: { no: 'Kontrollert', sv: 'Kontrollerad', en: 'Scanned' },
  next_ticket: { no: 'Neste billett', sv: 'Nästa biljett', en: 'Next ticket' },
  previous_ticket: { no: 'Forrige billett', sv: 'Tidigare biljett', en: 'Previous ticket' },
  screenshot_not_allowed: {
    no: 'Å ta skjermbilde av denne skjermen er ikke tillatt.',
    sv: 'Att ta en skärmbild av denna skärm är inte tillåtet.',
    en: 'Taking a screenshot of this screen is not allowed.',
  },
  pdf_info: {
    no: (hasFailed: boolean) =>
      `${hasFailed ? 'Klarte ikke vise PDF.' : 'Billetten finnes også som PDF.'} \n\nSjekk e-posten du fikk da du kjøpte billetten`,
    sv: (hasFailed: boolean) =>
      `${hasFailed ? 'Kunde inte visa PDF.' : 'Biljetten finns även som PDF.'} \n\nKolla mailet du fick när du köpte biljetten.`,
    en: (hasFailed: boolean) =>
      `${hasFailed ? 'Could not show PDF.' : 'This ticket is also available as PDF.'} \n\nCheck the email you received when buying this ticket.`,
  },
  ticket_validation_screen: {
    no: (position: number, count: number) =>
      `Skjerm for billettkontroll.${count > 1 ? ` Viser billett ${position} av ${count}.` : ''}`,
    sv: (position: number, count: number) =>
      `Skärm för biljettkontroll.${count > 1 ? ` Visar biljett ${position} av ${count}.` : ''}`,
    en: (position: number, count: number) =>
      `Ticket validation screen.${count > 1 ? ` Showing ticket ${position} of ${count}.` : ''}`,
  },
  ticket_title: {
    no: (position: number, count: number) => (count > 1 ? `Billett ${position} av ${count}` : 'Billettkontroll'),
    sv: (position: number, count: number) => (count > 1 ? `Biljett ${position} av ${count}` : 'Biljettkontroll'),
    en: (position: number, count: number) => (count > 1 ? `Ticket ${position} of ${count}` : 'Ticket inspection'),
  },
  changing_picture: { no: 'Bilde som endrer seg', sv: 'Bild som ändras', en: 'Picture that changes' },
  abt: { no: 'Kontobasert billetering', sv: 'Kontobaserad debitering', en: 'Account based ticketing' },
});
