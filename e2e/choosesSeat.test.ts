import type { Page } from '@playwright/test';
import { getSales } from '../backend/orders/orderStore.ts';
import { expect, expectAccessible, startSignedIn, test, testWithFailures } from './openApp.ts';
import {
  approve,
  beginPurchase,
  button,
  chooseJourney,
  expectBought,
  expectTotal,
  findJourneys,
  getBodies,
  goOnTo,
  pressInFrame,
  radio,
} from './purchase.ts';

const MARCH = '2026-03-05T12:25:00Z';
test.use({ now: MARCH });
testWithFailures.use({ now: MARCH });

const map = (page: Page) => page.frameLocator('iframe');
const seat = (page: Page, name: string) => map(page).getByRole('button', { name, exact: true });

/** From the search page to the seat map of a train. */
async function openTrainMap(page: Page): Promise<void> {
  await beginPurchase(page, 'Oslo S', 'Hamar');
  await radio(page, 'Fleksibel').click();
  await goOnTo(page, 'Velg plass');
  await radio(page, 'Sitteplass').click();
  await button(page, 'Endre sete').click();
}

test('picks a train seat on the map, and shows it in the summary and on the ticket', async ({ page, backend }) => {
  await openTrainMap(page);
  await expect(page.getByRole('dialog').getByText('Oslo S–Hamar')).toBeVisible();
  await expect(map(page).locator('[aria-pressed=true]')).toHaveCount(1);
  await expectAccessible(page);
  await map(page).locator('[aria-pressed=true]').click();
  await map(page).getByRole('button', { name: 'Velg plass' }).click();
  await expect(page.getByText('Trykk på et ledig sete i kartet først.')).toBeVisible();
  await button(page, 'Ok').click();
  await seat(page, 'Vogn 3, sete 12').click();
  await expect(page.getByLabel('Vogn 3, sete 12')).toBeVisible();
  await map(page).getByRole('button', { name: 'Velg plass' }).click();
  await expect(page.getByText('Vogn 3, sete 12')).toBeVisible();
  expect(getBodies(backend, '/reserve-seats')).toMatchObject([
    { type: 'STANDARD_SEATING', seats: [{ car: 3, seatNumber: 12, carType: '', compartmentNumber: 0 }] },
  ]);
  await goOnTo(page, 'Oppsummering');
  await expect(page.getByText('Vogn 3, sete 12').filter({ visible: true }).first()).toBeVisible();
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
  const [order] = getSales(backend.world).orders.values();
  await expectBought(page, backend, [order?.value ?? 0]);
  await page.getByRole('button', { name: /Avgang .*Detaljer/ }).click();
  await expect(page.getByText('Vogn 3, sete 12').filter({ visible: true }).first()).toBeVisible();
});

test('offers no seat map for a train in Sweden', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('APP_REGION', '"sweden"'));
  await beginPurchase(page, 'Stockholm C', 'Göteborg C');
  await radio(page, 'Fleksibel').click();
  await goOnTo(page, 'Velg plass');
  await radio(page, 'Sitteplass').click();
  await expect(page.getByText(/^Vogn \d, sete \d+$/)).toBeVisible();
  await expect(button(page, 'Endre sete')).toBeHidden();
});

test('the front row of a bus costs more', async ({ page, backend }) => {
  getSales(backend.world).fixedPrices = true;
  await beginPurchase(page, 'Bergen busstasjon', 'Haugesund');
  await radio(page, 'Lavpris').click();
  await goOnTo(page, 'Velg plass');
  await expectTotal(page, '149 kr');
  await button(page, 'Endre sete').click();
  await pressInFrame(page, /^sete 1[A-D]$/);
  await expect(page.getByLabel(/Sete 1[A-D] \(\+49,50.kr\)/)).toBeVisible();
  await map(page).getByRole('button', { name: 'Velg plass' }).click();
  await expectTotal(page, '198,50 kr');
  await expect(page.getByText(/Etasje 1, sete 1[A-D]/)).toBeVisible();
});

testWithFailures('lets the traveller try again for a seat that was taken', async ({ page, backend }) => {
  await openTrainMap(page);
  const path = '/seat/reservations/reserve-seats';
  backend.fail({ path, status: 409, json: { message: 'Setet er tatt' }, times: 1 });
  await pressInFrame(page, 'Vogn 3, sete 12');
  await map(page).getByRole('button', { name: 'Velg plass' }).click();
  await expect(page.getByText('Setet er tatt')).toBeVisible();
  await button(page, 'Prøv igjen').click();
  await expect(page.getByText('Vogn 3, sete 12')).toBeVisible();
  const [first, second, ...others] = getBodies(backend, '/reserve-seats');
  expect(second).toEqual(first);
  expect(others).toEqual([]);
});

testWithFailures(
  'can close or reopen a seat map that fails, stays empty or leads elsewhere',
  async ({ page, backend }) => {
    const sales = getSales(backend.world);
    sales.seatMapFault = 'errorWithMessage';
    await openTrainMap(page);
    await expect(page.getByText('Vognen er tatt ut av toget')).toBeVisible();
    await button(page, 'Ok').click();
    for (const fault of ['error', 'noJson', 'otherOrigin'] as const) {
      sales.seatMapFault = fault;
      await button(page, 'Endre sete').click();
      await expect(page.getByText(/Vi fikk ikke åpnet setekartet/)).toBeVisible();
      await button(page, 'Ok').click();
    }
    sales.seatMapFault = 'silent';
    await button(page, 'Endre sete').click();
    await expect(page.getByRole('dialog').getByText('Oslo S–Hamar')).toBeVisible();
    await button(page, 'Lukk').last().click();
    sales.seatMapFault = 'reload';
    await button(page, 'Endre sete').click();
    await expect(seat(page, 'Vogn 3, sete 12')).toBeVisible();
  },
);

test('the older way of buying asks for the seat after the place', async ({ page, backend }) => {
  Object.assign(getSales(backend.world), { fixedPrices: true, isOlderFlow: true, hasOlderSeatStep: true });
  await startSignedIn(page);
  await findJourneys(page, 'Oslo S', 'Hamar');
  await chooseJourney(page);
  const goOn = () => button(page, 'Gå videre').and(page.locator(':not([aria-busy=true])')).last().click();
  await radio(page, 'Fleksibel').click();
  await radio(page, 'Billett: Fleksibel').click();
  await goOn();
  await radio(page, 'Plass: Sitteplass').click();
  await goOn();
  await pressInFrame(page, 'Vogn 3, sete 12');
  await map(page).getByRole('button', { name: 'Velg plass' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Oppsummering' })).toBeVisible();
  const [order] = getSales(backend.world).orders.values();
  expect(order?.journeys[0]?.[0]?.seats).toMatchObject([{ carNumber: 3, seatNumber: 12 }]);
});
