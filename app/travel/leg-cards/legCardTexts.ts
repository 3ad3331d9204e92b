import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from '../legs/journeyWords';

const inMetres = (metres: string) => ` (${metres} m)`;
const inKilometres = (kilometres: string) => ` (${kilometres} km)`;

export const legCardTexts = createTextWithBundle({
  walk_from: {
    no: (stop: string, duration: string) => `Gå fra ${stop} i ${duration}`,
    sv: (stop: string, duration: string) => `Gå från ${stop} i ${duration}`,
    en: (stop: string, duration: string) => `Walk from ${stop} for ${duration}`,
  },
  bike_from: {
    no: (stop: string, duration: string) => `Sykle fra ${stop} i ${duration}`,
    sv: (stop: string, duration: string) => `Cykla från ${stop} i ${duration}`,
    en: (stop: string, duration: string) => `Bicycle from ${stop} for ${duration}`,
  },
  walk_duration: {
    no: (duration: string) => `Gå i ${duration}`,
    sv: (duration: string) => `Gå i ${duration}`,
    en: (duration: string) => `Walk for ${duration}`,
  },
  distance_metres: { no: inMetres, sv: inMetres, en: inMetres },
  distance_km: { no: inKilometres, sv: inKilometres, en: inKilometres },
  with: journeyWords.with,
  cancelled: journeyWords.cancelled,
  partially_cancelled: { no: 'Delvis innstilt', sv: 'Delvis inställd', en: 'Partially cancelled' },
  stops: { no: 'stopp', sv: 'stopp', en: 'stops' },
  bus_stops: { no: 'holdeplasser', sv: 'hållplatser', en: 'bus stops' },
  one_stop: { no: 'stopp', sv: 'stopp', en: 'stop' },
  one_bus_stop: { no: 'holdeplass', sv: 'hållplats', en: 'bus stop' },
  departure: journeyWords.departure,
  new_departure_time: { no: 'Ny avgangstid:', sv: 'Ny avgångstid:', en: 'New departure time:' },
  original_departure: { no: 'Original avgangstid:', sv: 'Ursprunglig avgångstid:', en: 'Original departure time:' },
  arrival: { no: 'Ankomst:', sv: 'Ankomst:', en: 'Arrival:' },
  new_arrival_time: { no: 'Ny ankomsttid:', sv: 'Ny ankomsttid:', en: 'New arrival time:' },
  original_arrival_time: {
    no: 'Original ankomsttid:',
    sv: 'Ursprunglig ankomsttid:',
    en: 'Original arrival time:',
  },
});
