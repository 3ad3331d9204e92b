import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { modeWords } from '../../../travel/legs/modeWords';
import { ticketWords } from '../../../travel/trips/ticketWords';

export const operatorSelectionTexts = createTextWithBundle({
  season_ticket_header: ticketWords.season_ticket,
  choose_season_ticket_type: {
    no: 'Velg type periodebillett',
    sv: 'Välj typ av periodbiljett',
    en: 'Choose type of season ticket',
  },
  season_ticket_train: modeWords.TRAIN,
  season_ticket_bus: { no: 'Tavo Buss', sv: 'Tavo Buss', en: 'Tavo Bus' },
  season_ticket_local_operator: ticketWords.local_ticket,
  season_ticket_train_info_text: {
    no: 'Billetten kan brukes på tog, og gjelder enten Tavo, SJ eller Go-Ahead.',
    sv: 'Biljetten kan användas på tåg, och gäller antingen Tavo, SJ eller Go-Ahead.',
    en: 'This ticket may be used on trains, and is valid for either Tavo, SJ or Go-Ahead.',
  },
  season_ticket_bus_info_text: {
    no: 'Billetten kan brukes på Tavo sine busser.',
    sv: 'Biljetten kan användas på Tavos bussar.',
    en: "This ticket may be used on Tavo's buses.",
  },
  season_ticket_local_operator_info_text: {
    no: 'Billetten kan brukes hos Vovav, Skyss, Kolumbus eller Brakar.',
    sv: 'Biljetten kan användas med Vovav, Skyss, Kolumbus eller Brakar.',
    en: 'This ticket may be used with Vovav, Skyss, Kolumbus or Brakar.',
  },
  could_not_find_train_operators: {
    no: 'Klarte ikke finne periodebillettselskaper for tog. Vennligst prøv igjen.',
    sv: 'Kunde inte hitta periodbiljettföretag för tåg. Vänligen försök igen.',
    en: 'Could not find season ticket operators for trains. Please try again.',
  },
  could_not_find_local_operators: {
    no: 'Klarte ikke finne periodebillettselskaper for kollektivtrafikk. Vennligst prøv igjen.',
    sv: 'Kunde inte hitta periodbiljettföretag för kollektivtrafik. Vänligen försök igen.',
    en: 'Could not find season ticket operators for public transport. Please try again.',
  },
  could_not_find_bus_operators: {
    no: 'Klarte ikke finne periodebillettselskaper for buss. Vennligst prøv igjen.',
    sv: 'Kunde inte hitta periodbiljettföretag för buss. Vänligen försök igen.',
    en: 'Could not find season ticket operators for bus. Please try again.',
  },
  choose_another_operator: {
    no: 'Velg et annet transportselskap',
    sv: 'Välj ett annat transportbolag',
    en: 'Choose a different transport company',
  },
  vovav_campaign: {
    no: 'Kampanje på 30-dagersbillett i Vovav Sone 1!',
    sv: 'Kampanj på 30-dagarsbiljett i Vovav Zon 1!',
    en: 'Campaign on 30-day ticket in Vovav Zone 1!',
  },
});
