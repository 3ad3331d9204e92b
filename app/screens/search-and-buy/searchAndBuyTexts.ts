import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from '../../travel/legs/journeyWords';
import { ticketWords } from '../../travel/trips/ticketWords';

export const searchAndBuyTexts = createTextWithBundle({
  where_do_you_want_to_travel: {
    no: 'Hvor vil du reise?',
    sv: 'Vart vill du resa?',
    en: 'Where do you want to travel?',
  },
  change_to_norway: { no: 'Bytt til Norge', sv: 'Byt till Norge', en: 'Switch to Norway' },
  no_thanks: buttonWords.no_thanks,

  departures_and_arrivals: { no: 'Avganger og ankomster', sv: 'Avgångar och ankomster', en: 'Arrivals and departures' },
  departures_and_arrivals_description: {
    no: 'Se hva som går fra stoppestedet ditt',
    sv: 'Se vad som går från din hållplats',
    en: 'See what leaves from your stop',
  },
  departures_and_arrivals_description_sweden: {
    no: 'Sanntid for tog i Sverige hos Trafikverket',
    sv: 'Tågtider i realtid hos Trafikverket',
    en: 'Live train times in Sweden from Trafikverket',
  },
  realtime_departures: { no: 'Avganger i sanntid', sv: 'Avgångar i realtid', en: 'Live departures' },
  realtime_departures_description: {
    no: 'Se når neste tog eller buss går',
    sv: 'Se när nästa tåg eller buss går',
    en: 'See when the next train or bus leaves',
  },
  realtime_timetables: { no: 'Rutetider i sanntid', sv: 'Tidtabeller i realtid', en: 'Live timetables' },
  realtime_timetables_description: {
    no: 'Avganger og ankomster akkurat nå',
    sv: 'Avgångar och ankomster just nu',
    en: 'Departures and arrivals right now',
  },
  see_departures: journeyWords.see_departures,
  see_departures_description: {
    no: 'Fra stasjoner og holdeplasser',
    sv: 'Från stationer och hållplatser',
    en: 'From stations and stops',
  },
  taxi_button_title: { no: 'Taxi', sv: 'Taxi', en: 'Taxi' },
  taxi_button_description: {
    no: 'Bestill til og fra stasjonen',
    sv: 'Boka till och från stationen',
    en: 'Book to and from the station',
  },

  other_tickets: { no: 'Andre billetter', sv: 'Andra biljetter', en: 'Other tickets' },
  local_ticket: ticketWords.local_ticket,
  travel_with: { no: 'Reis med', sv: 'Res med', en: 'Travel with' },
  and_other_operators: { no: 'og andre selskaper', sv: 'och andra bolag', en: 'and other operators' },
  zone_ticket_button_no_preselected_operator_description: {
    no: 'Buss, trikk og T-bane der du er',
    sv: 'Buss, spårvagn och tunnelbana där du är',
    en: 'Bus, tram and metro where you are',
  },
  season_ticket_button_title: ticketWords.season_ticket,
  season_ticket_button_description: {
    no: 'For deg som reiser ofte',
    sv: 'För dig som reser ofta',
    en: 'For frequent travellers',
  },
  season_ticket_button_sweden_description: {
    no: 'Fri reise på en fast strekning',
    sv: 'Fria resor på en fast sträcka',
    en: 'Unlimited travel on one route',
  },
  flex_ticket_button_title: ticketWords.flex_ticket,
  flex_ticket_button_description: {
    no: 'Flere reiser når det passer deg',
    sv: 'Flera resor när det passar dig',
    en: 'Several trips whenever it suits you',
  },
  extra_zones_button_title: { no: 'Ekstra soner', sv: 'Fler zoner', en: 'Extra zones' },
  extra_zones_button_description: {
    no: 'Reis lenger enn periodebilletten',
    sv: 'Res längre än periodbiljetten',
    en: 'Travel beyond your season ticket',
  },
  traffic_deviations: { no: 'Trafikkavvik', sv: 'Trafikstörningar', en: 'Traffic deviations' },
  traffic_deviations_description: {
    no: 'Informasjon om oppståtte situasjoner',
    sv: 'Information om oplanerade avvikelser',
    en: 'Information about service disruptions',
  },
  services: { no: 'Tjenester', sv: 'Tjänster', en: 'Services' },
});
