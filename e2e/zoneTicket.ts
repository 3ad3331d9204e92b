import type { Page } from '@playwright/test';
import { getSales, isPaid } from '../backend/orders/orderStore.ts';
import type { Backend } from '../backend/startBackend.ts';
import { createProduct } from '../backend/tickets/createProduct.ts';
import { getTrips } from '../backend/tickets/trips.ts';
import { comeBack, expect, signIn, tab } from './openApp.ts';
import { approve, button, getBodies } from './purchase.ts';

// Steps for buying a zone ticket, shared by several tests.

/** A Thursday afternoon at Oslo's central station. */
export const inOslo = {
  now: '2026-03-05T12:25:00Z',
  geolocation: { latitude: 59.91, longitude: 10.75 },
  permissions: ['geolocation'],
};

/** Returns a function that moves the phone. The browser's own emulation would keep the first position for minutes. */
export async function mockPosition(page: Page): Promise<(latitude: number, longitude: number) => Promise<void>> {
  await page.addInitScript(() => {
    navigator.geolocation.watchPosition = (onFix) => {
      const [latitude = 0, longitude = 0] = (sessionStorage.getItem('position') ?? '59.91,10.75')
        .split(',')
        .map(Number);
      setTimeout(() => onFix({ coords: { latitude, longitude } } as GeolocationPosition));
      return 1;
    };
  });
  return async (latitude, longitude) => {
    await page.evaluate((position) => sessionStorage.setItem('position', position), `${latitude},${longitude}`);
    await comeBack(page);
  };
}

export const ORDERS = '/booking/api/local-operators/create-order';
export const SEARCHES = '/booking/api/local-operators/search/single-ticket';

const DAY = 86_400_000;

/** Gives Kari a monthly ticket that ends in the given number of days. Default: Vovav's ticket for one zone. */
export function addSeasonTicket(
  { world }: Backend,
  endsInDays: number,
  other: Partial<Parameters<typeof createProduct>[0]> = {},
  totalPrice = { value: 90_000, currency: 'NOK' },
): void {
  const validTo = world.now().getTime() + endsInDays * DAY;
  const ticket = createProduct({
    orderId: 'VOV-123-AVS',
    ticketId: '900180',
    type: 'SEASON_TICKET_ZONE_BASED',
    validFrom: validTo - 30 * DAY,
    validTo,
    operator: { id: 'VOVAV', displayName: 'Vovav' },
    information: { ticketDescription: '30-dagersbillett', zones: ['Sone 1'], isEligibleForExtraZones: true },
    ...other,
  });
  getTrips(world).push({ ...ticket, totalPrice });
}

export const field = (page: Page, name: string) => page.getByRole('searchbox', { name: new RegExp(`^${name}`) }).last();

export async function openZoneTickets(page: Page): Promise<void> {
  await tab(page, 'Søk og kjøp').click();
  await page.getByRole('button', { name: /^Lokalbillett/ }).click();
}

export const expectPrice = (page: Page, price: string) =>
  expect(button(page, `Totalt: ${price}.Prisdetaljer`)).toBeVisible();

export async function goToPayment(page: Page): Promise<void> {
  await button(page, 'Til betaling').click();
}

export async function signInToPay(page: Page): Promise<void> {
  await expect(page.getByText('Logg inn for å fullføre kjøpet')).toBeVisible();
  await signIn(page, () => button(page, 'Logg inn').click());
}

export async function payByCard(page: Page): Promise<void> {
  await button(page, 'Betal med Visa').click();
  await approve(page);
}

/** Pays by card, but loses the network while the card is charged, so that the outcome is unknown. */
export async function payWithoutAnswer(page: Page, backend: Backend): Promise<void> {
  await button(page, 'Betal med Visa').click();
  backend.fail({ path: '/booking/api/orders', method: 'GET', cut: true });
  await approve(page);
  await expect(button(page, 'Sjekk igjen')).toBeVisible();
}

/** Every attempt made a new order and only one is paid; its ticket is on the home screen. */
export async function expectZoneTicket(page: Page, backend: Backend, zones: string): Promise<void> {
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText(`Enkeltbillett, ${zones}`).filter({ visible: true })).toHaveCount(1);
  expect(getPaidOrders(backend)).toHaveLength(1);
}

export const getPaidOrders = ({ world }: Backend) => [...getSales(world).orders.values()].filter(isPaid);

export const countOrders = (backend: Backend): number => getBodies(backend, ORDERS).length;
