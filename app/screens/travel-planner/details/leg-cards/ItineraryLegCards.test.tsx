/*
 * Checks which notices a traveller sees around the leg cards: the booking message of a ride, the
 * message tied to one bus line, and the warning about a late train. Each table row is one case,
 * rendered inside the app's providers and judged by the visible Norwegian text. The journeys are
 * cut down to the fields that the case needs and then cast, so a component that starts to read
 * another field may need it added here.
 */
import { setLanguage } from '../../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../../testing/renderWithApp';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import type { SegmentBookingStatus } from '../../../../travel/offers/SegmentBookingStatus';
import { BookabilityMessage } from './BookabilityMessage';
import { ItineraryLegCards } from './ItineraryLegCards';
import { KestrinMessage } from './KestrinMessage';

// The ride card is replaced by nothing, so that the departure texts found below can't come from
// it.
jest.mock('./TravelSuggestionDetailsLegCard', () => ({ TravelSuggestionDetailsLegCard: () => null }));

// The expected texts are Norwegian, so the language has to be set before each render.
beforeEach(() => {
  jest.useFakeTimers();
  setLanguage('no');
});

/**
 * The third row below leaves out the description, which the component treats like an empty one.
 */
const bookability = { type: 'BOOKABLE', messageType: 'INFO' } as const;

test.each<[string, SegmentBookingStatus, RegExp | null]>([
  ['can be bought', { ...bookability, summary: '', description: '' }, null],
  ['has news', { ...bookability, summary: 'Ny stol', description: 'Bedre' }, /Ny stol/],
  ['has half the news', { ...bookability, summary: 'Ny stol' }, null],
  ['can not be bought', { type: 'NOT_BOOKABLE', messageType: 'ERROR' }, /Kjøp er ikke tilgjengelig/],
])('shows the right booking message for a ride that %s', async (_name, status, expected) => {
  // The box is looked up by its button, whose name has to contain the title.
  const { queryByRole } = await renderWithApp(<BookabilityMessage legBookability={status} />);
  if (expected) expect(queryByRole('button', { name: expected })).not.toBeNull();
  else expect(queryByRole('button')).toBeNull();
});

// The rows cover the right line with two messages, the right line with none, and another line with
// one. 'Så' comes second in its list and must stay hidden even when 'Først' is shown.
test.each([
  ['QRX:Line:168', ['Først', 'Så'], true],
  ['QRX:Line:168', [], false],
  ['QRX:Line:1', ['Først'], false],
])('shows the first message of the affected line only: %s with %j', async (serviceLineId, titles, isShown) => {
  const messages = titles.map((title) => ({ title, description: 'Les mer' }));
  const itinerary = { legs: [{ mode: 'BUS', line: { serviceLineId } }], messages } as unknown as ItineraryV2;
  const { queryByText } = await renderWithApp(<KestrinMessage itinerary={itinerary} />);
  expect(queryByText('Først') !== null).toBe(isShown);
  expect(queryByText('Så')).toBeNull();
});

// The limit lies between the first two rows: a train 5 minutes 59 seconds late gives no warning,
// one 6 minutes late does. An inaccurate prediction changes the wording, and a bus half an hour
// late gives none.
test.each([
  ['TRAIN', '10:05:59', false, null],
  ['TRAIN', '10:06:00', false, 'Forventet avgangstid'],
  ['TRAIN', '10:06:00', true, 'Usikker avgangstid'],
  ['BUS', '10:30:00', true, null],
])('warns of a late train only: %s for 10:00 leaving at %s', async (mode, time, hasInaccuratePrediction, expected) => {
  const departures = { departureScheduled: '2026-12-22T10:00:00Z', departureRealTime: `2026-12-22T${time}Z` };
  const legs = [{ id: '1', mode, ...departures, from: { hasInaccuratePrediction } }];
  const { queryAllByText } = await renderWithApp(
    <ItineraryLegCards
      itinerary={{ legs } as unknown as ItineraryV2}
      onLegSelected={jest.fn()}
      navigateToMap={jest.fn()}
      setItineraryState={jest.fn()}
    />,
  );
  // Comparing the whole list also fails the test if the warning appears twice.
  expect(queryAllByText(/avgangstid$/).map(({ children }) => children[0])).toEqual(expected ? [expected] : []);
});
