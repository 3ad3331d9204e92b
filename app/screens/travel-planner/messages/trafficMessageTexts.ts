import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';

export const trafficMessageTexts = createTextWithBundle({
  travel_advice: { no: 'Reiseråd', sv: 'Reseråd', en: 'Travel advice' },
  service_disruption: { no: 'Avvik i trafikken', sv: 'Trafikstörning', en: 'Service disruption' },
  planned_work: { no: 'Planlagt arbeid', sv: 'Planerat arbete', en: 'Planned work' },
  valid_to: { no: 'Gjelder til', sv: 'Gäller till', en: 'Valid until' },
  last_updated: requestWords.last_updated,
});
