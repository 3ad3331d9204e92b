import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const favoriteTexts = createTextWithBundle({
  delayed: { no: 'Forsinket', sv: 'Försenad', en: 'Delayed' },
  cancelled: { no: 'Innstilt', sv: 'Inställd', en: 'Cancelled' },
  partially_cancelled: { no: 'Delvis innstilt', sv: 'Delvis inställd', en: 'Partially cancelled' },
  rail_replacement_bus: { no: 'Buss for tog', sv: 'Buss ersätter tåg', en: 'Replacement bus' },
  on_time: { no: 'I rute', sv: 'I tid', en: 'On time' },
  arrived: { no: 'Framme', sv: 'Framme', en: 'Arrived' },
  original: { no: 'Opprinnelig', sv: 'Ursprunglig', en: 'Original' },
  departure: { no: 'avgang', sv: 'avgång', en: 'departure' },
  arrival: { no: 'ankomst', sv: 'ankomst', en: 'arrival' },
  at: { no: 'kl.', sv: 'kl.', en: 'at' },
  with: { no: 'med', sv: 'med', en: 'with' },
});
