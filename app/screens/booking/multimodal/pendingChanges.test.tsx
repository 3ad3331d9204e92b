import { act, fireEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { AccommodationOnLeg } from '../../../travel/offers/LegInGroup';
import { BookingContextProvider } from '../../../travel/orders/BookingContextProvider';
import type { AvailableLegAddon, SelectedLegAddon } from '../../../travel/orders/journeyRecords';
import { AddSleepingCompartments } from './accommodations/AddSleepingCompartments';
import { AvailableLegAddonsList } from './addons/AvailableLegAddonsList';
import { type PendingChange, usePendingChange } from './usePendingChange';

const update = jest.fn(async (..._values: unknown[]) => ({}));
let pending: PendingChange;

function Step({ children }: { children: (change: PendingChange) => ReactNode }) {
  pending = usePendingChange();
  return children(pending);
}

beforeEach(() => {
  jest.useFakeTimers();
  update.mockClear();
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

const cabin = {
  ...{ accommodationType: 'SLEEP', name: 'Kupé', selectedQuantity: 1, limit: { minimum: 1, maximum: 3 } },
} as AccommodationOnLeg;

test('compartments: saves two presses as one change, and nothing if the change is undone', async () => {
  const { getByLabelText, queryByLabelText } = await renderWithApp(
    <BookingContextProvider>
      <Step>
        {(pendingChange) => (
          <AddSleepingCompartments
            selectedAccommodation={cabin}
            onUpdateAccommodation={update}
            pendingChange={pendingChange}
          />
        )}
      </Step>
    </BookingContextProvider>,
  );
  const press = (label: string) => fireEvent.press(getByLabelText(label));
  expect(queryByLabelText('Fjern en kupé')).toBeNull();
  await press('Legg til en kupé');
  await press('Fjern en kupé');
  await pass(2000);
  expect(update).not.toHaveBeenCalled();
  await press('Legg til en kupé');
  await press('Legg til en kupé');
  expect(queryByLabelText('Legg til en kupé')).toBeNull();
  await pass(999);
  expect(update).not.toHaveBeenCalled();
  await pass(1);
  expect(update.mock.calls).toEqual([[cabin, 3]]);
});

const luggage = {
  ...{ id: '1', name: 'Bagasje', type: 'EXTRA_LUGGAGE', limit: 2, price: { value: 5000, currency: 'NOK' } },
} as AvailableLegAddon;
const water = { id: '20', name: 'Vann', type: 'WATER', status: 'SOLD_OUT' } as AvailableLegAddon;

const drawAddons = (selected: SelectedLegAddon[] = []) =>
  renderWithApp(
    <Step>
      {(pendingChange) => (
        <AvailableLegAddonsList
          availableLegAddons={[luggage, water]}
          selectedLegAddons={selected}
          isUpdating={false}
          onUpdateLegAddons={update}
          currentLegIndex={4}
          pendingChange={pendingChange}
        />
      )}
    </Step>,
  );

test('add-ons: saves nothing until one is pressed, then the last quantity when going on', async () => {
  const { getByLabelText } = await drawAddons();
  await pass(2000);
  expect(update).not.toHaveBeenCalled();
  const add = () => getByLabelText('Legg til en, Bagasje');
  await fireEvent.press(add());
  await fireEvent.press(add());
  expect(add().props.accessibilityState).toMatchObject({ disabled: true });
  expect(getByLabelText('Legg til en, Vann').props.accessibilityState).toMatchObject({ disabled: true });
  await act(() => pending.settle());
  expect(update.mock.calls).toEqual([[4, [expect.objectContaining({ id: '1', quantity: 2 })]]]);
  await pass(2000);
  expect(update).toHaveBeenCalledTimes(1);
});

test('delays saving a change when a finger touches the button to go on', async () => {
  await drawAddons();
  pending.wait();
  pending.change(update);
  await pass(950);
  pending.wait();
  await pass(950);
  expect(update).not.toHaveBeenCalled();
  await pass(50);
  expect(update).toHaveBeenCalledTimes(1);
});

test('add-ons: removing one saves the quantity 0, even if the step closes at once', async () => {
  const { getByLabelText, unmount } = await drawAddons([{ id: '1', name: 'Bagasje', quantity: 1 }]);
  await fireEvent.press(getByLabelText('Fjern en, Bagasje'));
  await unmount();
  await pass(0);
  expect(update.mock.calls).toEqual([[4, [expect.objectContaining({ id: '1', quantity: 0 })]]]);
});

test('a failed change keeps the traveller from going on, but only once', async () => {
  await drawAddons();
  pending.change(async () => undefined);
  expect(await pending.settle()).toBe(false);
  expect(await pending.settle()).toBe(true);
});
