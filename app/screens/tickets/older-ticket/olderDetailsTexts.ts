import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { timeWords } from '../../../core/texts/timeWords';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { ticketWords } from '../../../travel/trips/ticketWords';
import { refundWords } from '../../compensation/refundWords';

export const olderDetailsTexts = createTextWithBundle({
  expires_in: { no: 'Utløper om', sv: 'Går ut om', en: 'Expires in' },
  starts_in: { no: 'Starter om', sv: 'Startar om', en: 'Starts in' },
  ticket_inspection: { no: 'Kontroll', sv: 'Kontroll', en: 'Inspect' },
  show_inspection: ticketWords.show_ticket,
  ticket_valid_until: ticketWords.valid_until,
  ticket_hours_plural: timeWords.hours,
  ticket_days: timeWords.days,
  seat_reservation_header: { no: 'Plassreservasjon', sv: 'Platsbokning', en: 'Seat reservation' },
  starts: ticketWords.starts,

  cancelled: ticketWords.cancelled,
  expired: ticketWords.expired,
  cancelled_text: ticketWords.cancelled,
  ticket_expired_at: ticketWords.expired_at,
  ticket_on_other_device: {
    no: 'Billetten er på en annen telefon',
    sv: 'Biljetten finns på en annan telefon',
    en: 'The ticket is on another phone',
  },
  not_valid_this_device: { no: 'Gjelder ikke her', sv: 'Gäller inte här', en: 'Not valid here' },
  get_the_ticket: ticketWords.move_here,

  ticket_details_track: journeyWords.track,
  new_track: { no: 'Nytt spor', sv: 'Nytt spår', en: 'New track' },
  ticket_details_stops: { no: 'stopp', sv: 'stopp', en: 'stops' },
  ticket_details_bus_stops_collapsed: { no: 'Vis stoppene', sv: 'Visa hållplatserna', en: 'Show stops' },
  ticket_details_bus_stops_expanded: { no: 'Skjul stoppene', sv: 'Dölj hållplatserna', en: 'Hide stops' },
  deviation_message: { no: 'avviksmelding', sv: 'störningsmeddelande', en: 'service message' },
  deviation_messages: { no: 'avviksmeldinger', sv: 'störningsmeddelanden', en: 'service messages' },
  replacement_service_to: {
    no: 'Erstattes av transport til',
    sv: 'Ersätts av transport till',
    en: 'Replaced by a service to',
  },
  supplementary_services: { no: 'Tilleggstjenester', sv: 'Tilläggstjänster', en: 'Add-ons' },
  ticket_waitingtime: { no: 'Ventetid', sv: 'Väntetid', en: 'Waiting time' },
  ticket_hours_singular: timeWords.hour,
  ticket_waitingtime_hours_and: { no: 't og', sv: 'tim och', en: 'h and' },
  ticket_waitingtime_minutes: timeWords.min,
  ticket_waitingtime_minute: timeWords.min,
  booking_number: ticketWords.booking_number,
  is_valid_for_zone_travel_with_operator: {
    no: (operator: string) => `Billetten gjelder også i sonen, med ${operator}`,
    sv: (operator: string) => `Biljetten gäller även i zonen, med ${operator}`,
    en: (operator: string) => `The ticket is valid in the zone, too, with ${operator}`,
  },

  compensation_and_discount_ticket_delay_box_title: {
    no: 'Reisen din er forsinket eller innstilt. Du kan ha rett på penger tilbake.',
    sv: 'Din resa är försenad eller inställd. Du kan ha rätt till pengar tillbaka.',
    en: 'Your journey is delayed or cancelled. You may be entitled to money back.',
  },
  compensation_and_discount_ticket_delay_box_text: refundWords.apply_for_refund,
  ticket_receipt: ticketWords.receipt,
  zone: { no: 'Sone', sv: 'Zon', en: 'Zone' },
  period_ticket_bus_info: ticketWords.valid_for,
});

/** The trailing spaces are part of the texts: the origin goes between the two. */
export const stationPairTexts = createTextWithBundle({
  from: { no: 'Fra ', sv: 'Från ', en: 'From ' },
  to: { no: ' til', sv: ' till', en: ' to' },
});
