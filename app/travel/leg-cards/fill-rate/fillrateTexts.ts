import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const fillrateTexts = createTextWithBundle({
  from: { no: 'Fra ', sv: 'Från ', en: 'From ' },
  there_is_usually: { no: ' er det vanligvis', sv: ' är det oftast', en: ' there is usually' },
  train_direction: { no: 'Togets kjøreretning →', sv: 'Tågets färdriktning →', en: 'Direction →' },
  how_is_this_measured: { no: 'Hvordan måles dette?', sv: 'Hur mäts detta?', en: 'How is this measured?' },
  fillrate_low_occupation: {
    no: 'Vanligvis ledige seter',
    sv: 'Vanligtvis lediga platser',
    en: 'Usually available seats',
  },
  fillrate_medium_occupation: { no: 'Vanligvis ganske fullt', sv: 'Oftast ganska full', en: 'Usually quite full' },
  fillrate_high_occupation: { no: 'Kun ståplasser', sv: 'Endast ståplatser', en: 'Standing only' },
  fillrate_closed: { no: 'Stengt', sv: 'Stengt', en: 'Closed' },
  pretty_full: { no: 'Ganske fullt', sv: 'Ganska fullt', en: 'Pretty full' },
  available_seats: { no: 'Ledig', sv: 'Lediga', en: 'Available' },
  only_standing_room: { no: 'Ståplasser', sv: 'Ståplatser', en: 'Standing only' },
  in_train_set_number: { no: 'i togsett nummer', sv: 'i tågset nummer', en: 'in train set number' },
  fillrate_info_low_title: { no: 'Grønt togsett', sv: 'Grönt tågset', en: 'Green train section' },
  fillrate_info_low: {
    no: 'Vanligvis mer enn 50 % ledige seter',
    sv: 'Vanligtvis mer än 50\u00a0% lediga platser',
    en: 'Usually more than 50% seats available',
  },
  fillrate_info_medium_title: { no: 'Oransje togsett', sv: 'Orange tågset', en: 'Orange train section' },
  fillrate_info_medium: {
    no: 'Vanligvis færre enn 50 % ledige seter',
    sv: 'Vanligtvis färre än 50\u00a0% lediga platser',
    en: 'Usually less than 50% seats available',
  },
  fillrate_info_high_title: { no: 'Rødt togsett', sv: 'Rött tågset', en: 'Red train section' },
  fillrate_info_high: {
    no: 'Vanligvis færre enn 10 % ledige seter',
    sv: 'Vanligtvis färre än 10\u00a0% lediga platser',
    en: 'Usually less than 10% seats available',
  },
});

export const fillrateInformationTexts = createTextWithBundle({
  how_we_measure: {
    no: 'Hvordan måler vi hvor fullt toget er?',
    sv: 'Hur mäter vi hur fullt tåget är?',
    en: 'How do we measure how full the train is?',
  },
  fillrate_info_intro: {
    no: 'Tavo kan anslå hvor fullt toget er basert på antall reisende fra tidligere avganger og ved hjelp av sensorer i togdørene.',
    sv: 'Tavo kan uppskatta hur fullt ett tåg är baserat på tidigare avgångar och med hjälp av sensorer vid tågdörrarna.',
    en: 'Tavo can estimate how full the train is based on passenger numbers on previous departures and through the use of sensors in the train doors.',
  },
  fillrate_info_intro_2: {
    no: 'Vi gjør oppmerksom på at trafikkendringer, arrangementer og helligdager kan vise avvik i hvor fullt toget er.',
    sv: 'Var uppmärksam på att ändringar i trafiken, arrangement och högtider kan leda till avvik om hur fullt tåget är.',
    en: 'Please note that traffic discrepancies, events and holidays may lead to deviations from the seat capacity estimate.',
  },
});
