import type { Page } from '@playwright/test';
import readQrCode from 'jsqr';
import { type BoughtTrip, getTrips } from '../backend/tickets/trips.ts';
import { expect, openLogin, signIn, tab, testWithFailures } from './openApp.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const HOUR = 3_600_000;

function buyTrip(now: Date): BoughtTrip {
  const inHours = (hours: number) => new Date(now.getTime() + hours * HOUR).toISOString();
  const validity = { validFrom: inHours(0.5), validTo: inHours(1) };
  const fetchInfo = { fetchFrom: inHours(-9), fetchTo: inHours(9), operatingTimeOffsetInMinutes: 240 };
  const validation = (ticketId: string, passengerDescription: string, passengerType: string) => ({
    ...validity,
    ticketId,
    passengerDescription,
    passengerType,
    productName: 'Fleksibel',
    operator: { id: 'TAVO', displayName: 'Tavo' },
    belongsTo: { belongsOn: 'CURRENT_DEVICE' },
    distributionReference: { id: '55120098' },
    validationFetchInfo: { ...fetchInfo, token: `t${ticketId}` },
  });
  const trip = {
    orderId: 'ABC-123-DEF',
    buyerUserId: '100001',
    numberOfPassengers: 2,
    earliestValidFrom: validity.validFrom,
    latestValidTo: validity.validTo,
    itinerary: {
      id: 'i1',
      from: { displayName: 'Oslo S' },
      to: { displayName: 'Drammen' },
      departureTime: validity.validFrom,
      arrivalTime: validity.validTo,
      legs: [],
    },
    validations: [validation('900123', 'Voksen', 'ADULT'), validation('900124', 'Barn', 'CHILD')],
  };
  return trip;
}

/** Reads the code on the screen as an inspector's phone would. */
async function readCode(page: Page): Promise<string | undefined> {
  const picture = (await page.getByLabel('Billettkontroll').first().screenshot()).toString('base64');
  const { data, width, height } = await page.evaluate(async (base64) => {
    const image = new Image();
    image.src = `data:image/png;base64,${base64}`;
    await image.decode();
    const canvas = new OffscreenCanvas(image.width, image.height);
    const context = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D;
    context.drawImage(image, 0, 0);
    const { data, width, height } = context.getImageData(0, 0, image.width, image.height);
    return { data: [...data], width, height };
  }, picture);
  return readQrCode(Uint8ClampedArray.from(data), width, height)?.data;
}

testWithFailures('one press shows today’s picture and code, also without a network', async ({ page, backend }) => {
  getTrips(backend.world).push(buyTrip(backend.world.now()));
  await page.clock.install({ time: backend.world.now() });
  await page.goto('/');
  await openLogin(page);
  await signIn(page, () => button(page, 'Logg inn').click());
  const asked = () => backend.world.requests.filter(({ path }) => path === '/user/validationdata').length;
  await expect.poll(asked).toBe(1);
  await page.waitForTimeout(300); // until the phone has written them down

  backend.fail({ path: '/user', status: 500 });
  await page.reload();
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Vis billett').click();
  await expect(page.getByText('Voksen')).toBeVisible();
  await expect(page.getByLabel('Gyldig fra 11:30').first()).toBeVisible();
  await button(page, 'Vis QR-kode').first().click();
  expect(await readCode(page)).toBe('TAVO|900123|2026-12-22');
  await expect(page.getByText('1/2 billetter')).toBeVisible();
  expect(asked()).toBe(1);
});
