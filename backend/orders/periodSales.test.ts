/** @jest-environment node */
import { BookingDetailsDecoder } from '../../app/travel/orders/orderRecords';
import { type Backend, startBackend } from '../startBackend.ts';

let backend: Backend;
beforeEach(async () => {
  backend = await startBackend({ now: new Date('2026-03-05T12:25:00Z') });
});
afterEach(() => backend.stop());

const call = async (path: string, body?: object) => {
  const answer = await fetch(`${backend.address}/booking/api${path}`, {
    method: body ? 'POST' : 'GET',
    ...(body && { body: JSON.stringify(body), headers: { 'content-type': 'application/json' } }),
  });
  return answer.json();
};
const place = (zone: string) => ({ zoneNsrCode: `RUT:TariffZone:${zone}`, categories: [] });

test('lets anybody order a zone ticket, but asks for a sign-in before the payment', async () => {
  const search = { operator: 'VOVAV', fromPlace: place('1'), toPlace: place('12'), validFrom: '2026-03-05T13:25:00' };
  const offer = await call('/local-operators/search/single-ticket', search);
  expect(offer.availableViaZones).toMatchObject([{ displayName: 'Sone 2V' }]);
  const { id } = await call('/local-operators/create-order', {
    periodTicketSelections: [{ id: offer.products[0].id }],
  });
  const order = await call(`/orders/${id}`);
  expect(BookingDetailsDecoder.decode(order)).toMatchObject({ isOk: true });
  expect(order).toMatchObject({ order: { totalPrice: { value: 6200 } }, periodTickets: [{ operator: 'VOVAV' }] });
  expect(await call(`/orders/${id}/initiate-payment`, {})).toMatchObject({ message: 'Logg inn først' });
});
