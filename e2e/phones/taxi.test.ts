import { setRideStatus } from '../../backend/taxi/taxiRoutes.ts';
import { getTaxis } from '../../backend/taxi/taxis.ts';
import { fillPlaces, TO_TAXI } from '../steps.ts';
import { expect, test } from './openPhone.ts';
import { approveInVipps } from './payments.ts';
import { signIn } from './purchase.ts';

test('orders, pays and follows a taxi for now, though the phone’s clock is hours ahead', async ({ phone, backend }) => {
  phone.clockLead = 3 * 3_600_000;
  phone.restart();
  await signIn(phone);
  await phone.press('Søk og kjøp');
  await phone.press(/^Taxi/);
  await phone.press('Nå');
  await fillPlaces(phone, TO_TAXI);
  await phone.press('Bestill taxi');
  await phone.press(/Byens Taxi/);
  await phone.press('Betal med Vipps');
  await approveInVipps(phone);
  await phone.press('Følg bilen i kartet');
  setRideStatus(backend.world, 't1', {
    status: 'ON_ITS_WAY',
    car: { carId: 'AB 1234', latitude: 59.92, longitude: 10.74 },
  });
  await phone.see(/Bil AB 1234 er på vei til/);
  expect(getTaxis(backend.world).rides.map(({ offer }) => offer.pickupTime)).toEqual([
    expect.stringMatching(/^2026-12-22T11:0/),
  ]);
});
