import { addContract } from '../backend/id-tickets/contracts.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import { getTrips } from '../backend/tickets/trips.ts';
import { comeBack, expect, openMenu, startSignedIn, tab, test } from './openApp.ts';
import { button, chooseCheapestTrain } from './purchase.ts';

const DAY = 86_400_000;

test('lists active, completed and cancelled trips', async ({ page, backend: { world } }) => {
  const buy = (from: string, to: string) => buyTrip(world, { from, to, date: '2026-12-22T11:30:00+01:00' });
  await buy('OSL', 'DRM');
  Object.assign(await buy('OSL', 'BRG'), { orderId: 'CANCELLED', isCancelled: true });
  const past = await buy('DRM', 'OSL');
  getTrips(world).pop();
  for (let age = 1; age <= 21; age += 1) {
    const shift = (time: string) => new Date(Date.parse(time) - age * DAY).toISOString();
    const validity = {
      earliestValidFrom: shift(past.earliestValidFrom),
      latestValidTo: shift(past.latestValidTo),
    };
    getTrips(world).push({ ...past, ...validity, orderId: `PAST-${age}` });
  }

  await startSignedIn(page);
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  await expect(button(page, /Oslo S.*Drammen stasjon.*Avgang/).last()).toBeVisible();

  await tab(page, 'Fullførte').click();
  const completed = button(page, /Drammen stasjon.*Oslo S.*Fullført/);
  await expect(completed).toHaveCount(20);
  await button(page, 'Vis flere').click();
  await expect(completed).toHaveCount(21);

  await tab(page, 'Avbestilte').click();
  await button(page, /Oslo S.*Bergen stasjon.*Avbestilt/).click();
  await expect(page.getByRole('heading', { name: 'Reisen din' })).toBeVisible();
  await expect(button(page, 'Vis billett').filter({ visible: true })).toHaveCount(0);
});

test('shows a trip’s new train after a change on the web', async ({ page, backend: { world } }) => {
  const buy = (time: string) => buyTrip(world, { from: 'OSL', to: 'BRG', date: `2026-12-28T${time}:00+01:00` });
  const trip = await buy('11:30');
  const { orderId, validations } = trip;
  const changed = { ...(await buy('14:30')), orderId, validations };
  getTrips(world).pop();

  await startSignedIn(page);
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  await button(page, /Oslo S.*Bergen stasjon/)
    .last()
    .click();
  await expect(page.getByRole('heading', { name: 'Reisen din' })).toBeVisible();
  const seen = (time: string) => page.getByText(time, { exact: true }).filter({ visible: true }).first();
  await expect(seen('12:03')).toBeVisible();
  Object.assign(trip, changed);
  await expect(async () => {
    await comeBack(page);
    await expect(seen('15:43')).toBeVisible({ timeout: 5_000 });
  }).toPass();
});

test('offers to show the ticket before the same trip is bought again', async ({ page, backend: { world } }) => {
  world.toggles['show-similar-trip-warning-in-salgsapp'] = true;
  await chooseCheapestTrain(page);
  await button(page, 'Til betaling').click();
  await buyTrip(world, { from: 'OSL', to: 'BRG', date: '2026-12-22T11:30:00+01:00' });
  await button(page, 'Betal med Visa').click();
  await button(page, 'Se billett').click();
  await expect(tab(page, 'Aktive')).toBeVisible();
});

test('adds an ended ID ticket to the completed trips, even if it loads late', async ({ page, backend }) => {
  backend.world.toggles['use-id-tickets-in-app'] = true;
  addContract(backend.world, {
    id: '7003',
    beginsInHours: -48,
    hours: 24,
    product: ['VOVAV_24H_TICKET', '24-timersbillett'],
    travellers: [['ADULT', 'Voksen', 132]],
    zones: [['ZONE1', 'Sone 1']],
  });
  backend.fail({ path: '/id-ticket/app/contracts/completed', delay: 6000 });
  await startSignedIn(page);
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  await tab(page, 'Fullførte').click();
  await expect(page.getByText('Ingen reiser her ennå')).toBeVisible();
  await expect(button(page, /^Sone 1.*Detaljer/)).toBeVisible();
});
