import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { ticketWords } from '../../../travel/trips/ticketWords';

export const olderInspectionTexts = createTextWithBundle({
  ticket_inspection_validation_data_unavailable: {
    no: 'Vi får ikke hentet billettbildet akkurat nå.',
    sv: 'Vi kan inte hämta biljettbilden just nu.',
    en: 'We can’t get the picture of your ticket right now.',
  },
  try_again: { no: 'Prøv på nytt', sv: 'Försök igen', en: 'Try again' },
  show_picture: { no: 'Vis dagens bilde', sv: 'Visa dagens bild', en: 'Show picture of the day' },
  purchased: { no: 'Kjøpt', sv: 'Köpt', en: 'Bought' },
  purchased_after: { no: 'etter avgang', sv: 'efter avgång', en: 'after departure' },
  ticket_inspection_valid_from: ticketWords.valid_from,
  expired: ticketWords.expired,
  ticket_inspection_press_to_show_qr: {
    no: 'Trykk for å vise QR-koden',
    sv: 'Tryck för att visa QR-koden',
    en: 'Press to show the QR code',
  },
  ticket_inspection_press_to_show_image: {
    no: 'Trykk for å vise dagens bilde',
    sv: 'Tryck för att visa dagens bild',
    en: 'Press to show the picture of the day',
  },
  picture_of_the_day: { no: 'Dagens bilde', sv: 'Dagens bild', en: 'Picture of the day' },
  qr_code: { no: 'Billettkontroll', sv: 'Biljettkontroll', en: 'Ticket inspection' },
  ticket_inspection_scanned_by_staff: {
    no: 'Kontrollert av personalet',
    sv: 'Kontrollerad av personalen',
    en: 'Checked by staff',
  },
  seat: journeyWords.seat,
  assigned_seat_bus: {
    no: 'Du får plass av sjåføren',
    sv: 'Du får plats av föraren',
    en: 'The driver gives you a seat',
  },
  free_seating: journeyWords.free_seating,
  previous_leg: { no: 'Forrige del av reisen', sv: 'Föregående del av resan', en: 'Previous part of the journey' },
  next_leg: { no: 'Neste del av reisen', sv: 'Nästa del av resan', en: 'Next part of the journey' },
  ticket_inspection_id_may_be_required: {
    no: 'Du kan bli bedt om å vise at du har rett alder',
    sv: 'Du kan behöva visa att du har rätt ålder',
    en: 'You may be asked to show proof of your age',
  },
  ticket_inspection_id_required: { no: 'Vis legitimasjon', sv: 'Visa legitimation', en: 'Show your ID' },
  ticket_inspection_normal_ticket_required: {
    no: 'Gjelder bare sammen med billetten som den utvider',
    sv: 'Gäller bara tillsammans med biljetten som den utökar',
    en: 'Only valid together with the ticket that it extends',
  },
});
