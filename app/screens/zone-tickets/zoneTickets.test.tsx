import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { DEFAULT_TOGGLES, featureFlags } from '../../core/toggles/featureToggles';
import { renderWithApp } from '../../testing/renderWithApp';
import { getPassengersText } from '../../travel/orders/getPassengersText';
import type { SingleTicketProducts } from '../../travel/period-products/zoneTicketProducts';
import { getPassengerString } from './ZoneTicketFooter';
import { ZoneTicketInfoBox } from './ZoneTicketInfoBox';
import { ZoneTicketPassengerSelectorModal } from './ZoneTicketPassengerSelectorModal';

const categories = [
  { type: 'ADULT', categoryName: 'Voksen', description: 'Fra 18 år' },
  { type: 'CHILD', categoryName: 'Barn', description: 'Under 18 år' },
] as const;
const passengerCategories = [...categories];
const [adult, child] = [{ type: 'ADULT' }, { type: 'CHILD' }] as const;

const toOffer = (durationInMinutes: number | undefined, toId = 'RUT:TariffZone:1') =>
  ({
    products: [
      {
        id: 'z1',
        zoneData: { description: 'Sone 1', fromId: 'RUT:TariffZone:1', toId },
        durationDetails: { durationInMinutes },
      },
    ],
    passengerInformation: { passengers: [adult, child] },
  }) as SingleTicketProducts;

test.each([
  [90, 'Gyldig i Sone 1, 1 t 30 min'],
  [0, 'Gyldig i Sone 1'],
  [undefined, 'Gyldig i Sone 1'],
])('describes a ticket for %s minutes as “%s”', async (minutes, text) => {
  const offerLoadable = { state: 'hasValue', content: toOffer(minutes) } as const;
  await renderWithApp(<ZoneTicketInfoBox offerLoadable={offerLoadable} infoMessage={undefined} />);
  screen.getByText(text);
});

test.each([
  ['RUT:TariffZone:1', 1],
  ['RUT:TariffZone:2V', 0],
])('within zone 1 only, says that a child may not need a ticket: to %s', async (toId, warnings) => {
  const store = createStore();
  store.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-skolefri-ticket-information': true });
  const offerLoadable = { state: 'hasValue', content: toOffer(60, toId) } as const;
  await renderWithApp(
    <Provider store={store}>
      <ZoneTicketInfoBox offerLoadable={offerLoadable} infoMessage="Bytt så ofte du vil." />
    </Provider>,
  );
  expect(screen.queryAllByText(/skolefri/i).length > 0).toBe(warnings > 0);
});

test('summarises the travellers in a few words', () => {
  expect(getPassengerString([adult, child], passengerCategories)).toBe('2 reisende');
  expect(getPassengerString([adult], passengerCategories)).toBe('1 voksen');
  expect(getPassengerString([{ type: 'MILITARY' }], passengerCategories)).toBeUndefined();
  expect(getPassengerString([], passengerCategories)).toBeUndefined();
  const details = ['Voksen', 'Barn', 'Voksen'].map((passengerCategory) => ({ passengerCategory }));
  expect(getPassengersText({ priceOptions: [{ details }] })).toBe('2 voksen, 1 barn');
  expect(getPassengersText({})).toBeUndefined();
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

async function choosePassengers() {
  const onClose = jest.fn();
  const setSendToOthers = jest.fn();
  const draw = (isVisible: boolean) => (
    <NavigationContainer>
      <ZoneTicketPassengerSelectorModal
        {...{ isVisible, onClose, setSendToOthers, passengerCategories }}
        passengers={[adult]}
        sendToOthers={false}
      />
    </NavigationContainer>
  );
  const { rerender } = await renderWithApp(draw(true));
  return { onClose, setSendToOthers, show: (isVisible: boolean) => rerender(draw(isVisible)) };
}

test('allows one to eight travellers on a ticket', async () => {
  const { onClose } = await choosePassengers();
  for (let count = 1; count < 8; count += 1) await press('Legg til Barn');
  expect(screen.queryByRole('button', { name: /^Legg til/ })).toBeNull();
  screen.getByText('En billett kan gjelde for opptil 8 reisende.');
  await press('Fjern Voksen');
  await press('Legg til Voksen');
  await press('Bekreft');
  expect(onClose).toHaveBeenCalledWith([...Array(7).fill(child), adult]);
  for (let count = 0; count < 7; count += 1) await press('Fjern Barn');
  await press('Fjern Voksen');
  expect(screen.getByRole('button', { name: 'Bekreft' })).toBeDisabled();
});

test('forgets changes that weren’t confirmed', async () => {
  const { onClose, setSendToOthers, show } = await choosePassengers();
  await press('Legg til Barn');
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Send billetten til noen andre' }));
  screen.getByText(/Den kan bare sendes til én person/);
  await press('Lukk');
  expect(onClose).toHaveBeenCalledWith();
  expect(setSendToOthers).not.toHaveBeenCalled();
  await show(false);
  await show(true);
  await press('Bekreft');
  expect(onClose).toHaveBeenLastCalledWith([adult]);
  expect(setSendToOthers).toHaveBeenCalledWith(false);
});
