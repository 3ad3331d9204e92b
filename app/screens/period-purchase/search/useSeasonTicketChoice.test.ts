import { act, renderHook } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { settle } from '../../../testing/settle';
import type {
  EmployeeTicketRights,
  EmployeeTicketRightsContract,
} from '../../../travel/passengers/personnel-rights/EmployeeTicketRights';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import { useSeasonTicketProductsData } from '../../season-tickets/train/useSeasonTicketProductsData';
import { orderFromFreshSearch } from './orderFromFreshSearch';
import { useSeasonTicketChoice } from './useSeasonTicketChoice';

const toPlace = (name: string) =>
  ({ type: 'autosuggest-place', id: name, name, externalReferences: [{ id: name }] }) as unknown as SelectablePlace;
const [oslo, ski, moss] = [toPlace('Oslo'), toPlace('Ski'), toPlace('Moss')];

const products = ['ADULT', 'STUDENT'].flatMap((passengerType) =>
  [30, 7].map((validFor) => ({
    id: `${passengerType} ${validFor}`,
    operator: { id: 'VOVAV' },
    supplementProducts: [{ id: 'seat', description: 'Fast sete' }],
    passengerType,
    duration: { validFor, validForTimeUnit: 'DAYS' },
  })),
) as AvailableSeasonTicket[];
const availableViaZones = [{ zoneId: '2', displayName: 'Sone 2', description: '' }];

async function choose(noReference?: SelectablePlace) {
  const search = jest.fn(async () => ({ products, availableViaZones }));
  const { result, rerender } = await renderHook(
    ({ operatorId }: { operatorId: string }) =>
      useSeasonTicketChoice({
        operatorId,
        getStopPlace: (place) => (place === noReference ? undefined : { id: (place as { id: string }).id }),
        search,
        isStartSearched: true,
        noProductsText: 'Ingen billetter',
      }),
    { initialProps: { operatorId: 'VOVAV' } },
  );
  const change = async (step: (choice: typeof result.current) => void) => {
    await act(async () => step(result.current));
    await settle();
  };
  await change(({ selectStops }) => selectStops(oslo, ski));
  return { result, rerender, change, search };
}

test('changes the passenger without a new search and keeps the duration', async () => {
  const { result, change, search } = await choose();
  expect(result.current.selectedProduct?.id).toBe('ADULT 30');
  await change(({ setSelectedProduct }) => setSelectedProduct(products[1] as AvailableSeasonTicket));
  await change(({ setSelectedPassenger }) => setSelectedPassenger({ type: 'STUDENT' }));
  expect(result.current.selectedProduct?.id).toBe('STUDENT 7');
  expect(search).toHaveBeenCalledTimes(1);
  await change(({ setSelectedPassenger }) => setSelectedPassenger({ type: 'SENIOR' }));
  expect(result.current.selectedProduct).toBeUndefined();
  expect(result.current.availablePassengers).toHaveLength(2);
});

test('searches with the chosen via zone and forgets the zone with new stops', async () => {
  const { change, search } = await choose();
  await change(({ viaZones }) => viaZones.setSelectedViaZoneIds(['2']));
  expect(search).toHaveBeenLastCalledWith(expect.objectContaining({ selectedViaZoneIds: ['2'] }));
  await change(({ selectStops }) => selectStops(oslo, moss));
  expect(search).toHaveBeenLastCalledWith(expect.objectContaining({ selectedViaZoneIds: [], to: { id: 'Moss' } }));
});

test('clears the stops when the company changes', async () => {
  const { result, rerender } = await choose();
  for (const operatorId of ['SKYSS', 'VOVAV']) {
    await rerender({ operatorId });
    expect(result.current.productsDataLoadable).toEqual({ state: 'hasNoValue' });
    expect(result.current.viaZones.availableViaZone).toBeUndefined();
  }
});

test('shows that there are no tickets to a place without a stop', async () => {
  const { result, search } = await choose(ski);
  expect(result.current.productsDataLoadable).toMatchObject({ content: { json: { message: 'Ingen billetter' } } });
  expect(search).not.toHaveBeenCalled();
});

test('orders the ticket with all chosen supplements for the current account, or nothing', async () => {
  const { result, search } = await choose();
  const { selectedProduct: ticket = {} as AvailableSeasonTicket, search: offered } = result.current;
  if (!offered) throw new Error('Nothing was searched for');
  const { supplementProducts: seats } = ticket;
  const create = jest.fn(async ({ id, supplementProducts }: AvailableSeasonTicket) => [id, supplementProducts[0]?.id]);
  const orderWithSeat = () =>
    orderFromFreshSearch({ search: offered, selectedProduct: ticket, selectedSupplementProducts: seats }, create);
  const sell = (prefix: string, supplements = seats) => {
    const supplementProducts = supplements.map((one) => ({ ...one, id: `${prefix} ${one.id}` }));
    const own = products.map((one) => ({ ...one, id: `${prefix} ${one.id}`, supplementProducts }));
    search.mockResolvedValue({ products: own, availableViaZones: [] });
  };
  expect(await orderWithSeat()).toEqual(['ADULT 30', 'seat']);
  expect(search).toHaveBeenCalledTimes(1);
  sell('own');
  await act(async () => getDefaultStore().set(userIdAtom, 'kari'));
  expect(await orderWithSeat()).toEqual(['own ADULT 30', 'own seat']);
  expect(await orderFromFreshSearch({ search: offered, selectedProduct: ticket }, create)).toEqual([
    'own ADULT 30',
    undefined,
  ]);
  // The seller has forgotten it meanwhile.
  sell('new');
  create.mockRejectedValueOnce({ json: {}, response: { status: 404 } });
  await act(async () => expect(await orderWithSeat()).toEqual(['new ADULT 30', 'new seat']));
  sell('last', []);
  await act(async () => getDefaultStore().set(userIdAtom, null));
  await expect(orderWithSeat()).rejects.toEqual({ json: { message: 'Ingen billetter' } });
});

test('searches again when the same stops are entered once more', async () => {
  const { change, search } = await choose();
  await change(({ selectStops }) => selectStops(oslo, ski));
  expect(search).toHaveBeenCalledTimes(2);
});

test('keeps the chosen product when a new search gives it another ID', async () => {
  const { result, change, search } = await choose();
  const searchAgain = async (answer: string) => {
    const packs = [10, 20].map((rides) => ({
      ...products[0],
      id: `${answer} ${rides}`,
      description: `${rides} reiser`,
    }));
    search.mockResolvedValue({ products: packs as AvailableSeasonTicket[], availableViaZones: [] });
    await change(({ selectStops }) => selectStops(oslo, ski));
    return packs[1] as AvailableSeasonTicket;
  };
  const twenty = await searchAgain('first');
  await change(({ setSelectedProduct }) => setSelectedProduct(twenty));
  await searchAgain('second');
  expect(result.current.selectedProduct?.id).toBe('second 20');
});

test('searches with the traveller’s staff contract, until another one signs in', async () => {
  getDefaultStore().set(userIdAtom, 'kari');
  const { requests } = fakeNetwork(() => jsonResponse({ products: [] }));
  const { result } = await renderHook(useSeasonTicketProductsData);
  const contract = { uuid: 'contract of Kari' } as EmployeeTicketRightsContract;
  const right = { contractsForUser: [contract] } as EmployeeTicketRights;
  const kari = { type: 'ADULT', personnelTicketRight: right, selectedDiscountContract: contract };
  await act(async () => result.current.selectStops(oslo, ski));
  await act(async () => result.current.setSelectedPassenger(kari));
  const { search: offered } = result.current;
  const searchForOrder = async () => {
    await act(async () => void (await offered?.getNewAnswer().catch(() => {}))); // nothing is for sale
    return requests.at(-1)?.body;
  };
  expect(await searchForOrder()).toHaveProperty('discountContractId', contract.uuid);
  await act(async () => getDefaultStore().set(userIdAtom, 'sven'));
  expect(await searchForOrder()).not.toHaveProperty('discountContractId');
  await act(async () => getDefaultStore().set(userIdAtom, null));
});
