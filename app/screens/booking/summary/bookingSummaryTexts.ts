import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';

const after =
  (word: string, one = word) =>
  (count: number) =>
    `${count} ${count === 1 ? one : word}`;

export const bookingSummaryTexts = createTextWithBundle({
  number_of_travellers: {
    no: after('reisende'),
    sv: after('resenärer', 'resenär'),
    en: after('passengers', 'passenger'),
  },
  number_of_addons: { no: after('tillegg'), sv: after('tillägg'), en: after('add-ons') },
  mode_walk: { no: 'Gå i', sv: 'Gå i', en: 'Walk' },
  mode_bike: { no: 'Sykle i', sv: 'Cykel i', en: 'Bike for' },
  mode_transfer: { no: 'Vent i', sv: 'Vänta i ', en: 'Wait' },
  transfers: journeyWords.transfers,
  has_departed: {
    no: (time: string) => `Avgangstiden var ${time}. Er du ikke om bord, kan du finne en ny reise.`,
    sv: (time: string) => `Avgångstiden var ${time}. Är du inte ombord kan du hitta en ny resa.`,
    en: (time: string) => `The departure time was ${time}. If you’re not on board, you can find a new journey.`,
  },
  is_cancelled: {
    no: 'En avgang på reisen er innstilt. Du kan finne en ny reise.',
    sv: 'En avgång på resan är inställd. Du kan hitta en ny resa.',
    en: 'A departure on this journey is cancelled. You can find a new journey.',
  },
  find_new_journey: { no: 'Finn ny reise', sv: 'Hitta ny resa', en: 'Find a new journey' },
  transfer: journeyWords.transfer,
  show_details: { no: 'Vis detaljer', sv: 'Visa detaljer', en: 'Show details' },
  hide_details: { no: 'Skjul detaljer', sv: 'Dölj detaljer', en: 'Hide details' },
});
