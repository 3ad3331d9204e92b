import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from '../legs/journeyWords';
import { modeWords } from '../legs/modeWords';

export const vehicleStatusTexts = createTextWithBundle({
  cancelled: journeyWords.cancelled,
  partially_cancelled: { no: 'Delvis innstilt', sv: 'Delvis inställd', en: 'Partially cancelled' },
  rail_replacement_bus: modeWords.RAIL_REPLACEMENT_BUS,
  delayed: { no: 'Forsinket', sv: 'Försenad', en: 'Delayed' },
  on_time: { no: 'I rute', sv: 'I tid', en: 'On time' },
  arrived: { no: 'Ankommet', sv: 'Framme', en: 'Arrived' },
  original: { no: 'Opprinnelig', sv: 'Ursprunglig', en: 'Original' },
  departure: { no: 'avgang', sv: 'avgång', en: 'departure' },
  arrival: { no: 'ankomst', sv: 'ankomst', en: 'arrival' },
  at: { no: 'klokken', sv: 'klockan', en: 'at' },
  with: journeyWords.with,
});
