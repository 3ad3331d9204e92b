import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const periodTicketDetailsTexts = createTextWithBundle({
  ticket_details_link_cancel: { no: 'Avbestill', sv: 'Avboka', en: 'Cancel ticket' },
  change_ticket: { no: 'Endre billett', sv: 'Ändra biljett', en: 'Change ticket' },
  compensation_and_discount_title_no: {
    no: 'Erstatning og prisavslag',
    sv: 'Ersättning och prisreduktion',
    en: 'Refunds and compensation',
  },
  expired: { no: 'Utløpt', sv: 'Utgången', en: 'Expired' },
  valid_until: { no: 'Gyldig til', sv: 'Giltig till', en: 'Valid until' },
  renew_period_ticket: { no: 'Forny periodebillett', sv: 'Förnya periodbiljett', en: 'Renew season ticket' },
  renew_season_ticket_failed_title: {
    no: 'Kunne ikke fornye periodebillett',
    sv: 'Det gick inte att förnya periodbiljetten',
    en: 'Failed to renew season ticket',
  },
  renew_season_ticket_redirect: {
    no: 'Gå til ny kjøpsløsning',
    sv: 'Gå till den nya betallösningen',
    en: 'Go to new purchase flow',
  },
  spot_reservation_title: { no: 'Plassreservasjon', sv: 'Platsbokning', en: 'Booking tickets' },
  spot_reservation_subheader: {
    no: 'Du må reservere plass på bussen',
    sv: 'Du måste reservera en plats på bussen',
    en: 'You must reserve a seat on the bus',
  },
  navigate_to_reserve_spot_button: { no: 'Reserver plass', sv: 'Boka plats', en: 'Reserve spot' },
  error_title: { no: 'Feil', sv: 'Fel', en: 'Error' },
  could_not_load_texts: { no: 'Feil ved lasting av tekst', sv: 'Fel vid inläsning av text', en: 'Error loading text' },
  seat_reservation_header: { no: 'Setereservasjon', sv: 'Platsbokning', en: 'Seat reservation' },
  more_info_seat_reservation: {
    no: 'Trykk for mer informasjon om setereservasjon.',
    sv: 'Klicka för mer information om platsreservation.',
    en: 'Press here for more information about seat reservation.',
  },
});
