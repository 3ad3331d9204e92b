import { fireEvent, waitFor } from '@testing-library/react-native';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { renderWithApp } from '../../../../testing/renderWithApp';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { BookingStateWithDetails } from '../../../../travel/orders/bookingState';
import type { BookedLeg, BookedSegment } from '../../../../travel/orders/journeyRecords';
import { AccommodationSelections } from './AccommodationSelections';

const toSelection = (optional: boolean, selectedType?: string) => ({
  ...{ type: 'PLACE', name: 'Plass', optional, selectedType },
  availableTypes: [
    { type: 'WINDOW', name: 'Vindu' },
    { type: 'AISLE', name: 'Midtgang' },
  ],
});

const onContinue = jest.fn();
const update = jest.fn();

async function draw(selection: ReturnType<typeof toSelection>) {
  jest.clearAllMocks();
  const bookingDetails = toOrderAnswer('wishes', { legs: [{ id: 'leg' }] });
  const segment = bookingDetails.journeys[0]?.segments[0] as unknown as BookedSegment;
  const place = { accommodationType: 'SEAT', name: 'Sete', selections: [selection] } as AccommodationOnLeg;
  const view = await renderWithApp(
    <AccommodationSelections
      onUpdateAccommodation={update}
      selectedAccommodation={place}
      bookingState={{ type: 'success', bookingDetails } as unknown as BookingStateWithDetails}
      currentSegmentIndex={0}
      onContinue={onContinue}
      currentLeg={segment.legs[0] as BookedLeg}
      currentSegment={segment}
      currentLegIndex={0}
    />,
  );
  return { ...view, goOn: () => fireEvent.press(view.getByText('Gå videre')) };
}

test('goes on without saving if an optional wish is left open', async () => {
  const { goOn } = await draw(toSelection(true));
  await goOn();
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  expect(update).not.toHaveBeenCalled();
});

test('a missing required choice shows an error and blocks the next step', async () => {
  const { goOn, getByText } = await draw(toSelection(false));
  await goOn();
  getByText('Gjør et valg for å gå videre.');
  expect(onContinue).not.toHaveBeenCalled();
});

test('a choice that the order already holds counts as made', async () => {
  const { goOn } = await draw(toSelection(false, 'WINDOW'));
  await goOn();
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  expect(update).not.toHaveBeenCalled();
});
