import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const vehicleStatusTexts = createTextWithBundle({
  cancelled: { no: 'Innstilt', sv: 'Inställd', en: 'Cancelled' },
  partially_cancelled: { no: 'Delvis innstilt', sv: 'Delvis inställd', en: 'Partially cancelled' },
  rail_replacement_bus: { no: 'Buss for tog', sv: 'Buss för tåg', en: 'Replacement bus' },
  delayed: { no: 'Forsinket', sv: 'Försenad', en: 'Delayed' },
  on_time: { no: 'I rute', sv: 'I tid', en: 'On time' },
  arrived: { no: 'Ankommet', sv: 'Framme', en: 'Arrived' },
  original: { no: 'Opprinnelig', sv: 'Ursprunglig', en: 'Original' },
  departure: { no: 'avgang', sv: 'avgång', en: 'departure' },
  arrival: { no: 'ankomst', sv: 'ankomst', en: 'arrival' },
  at: { no: 'klokken', sv: 'klockan', en: 'at' },
  with: { no: 'med', sv: 'med', en: 'with' },
});
