import type { Page } from '@playwright/test';
import { getSales, isPaid } from '../backend/orders/orderStore.ts';
import type { Backend } from '../backend/startBackend.ts';
import { getTrips } from '../backend/tickets/trips.ts';
import { comeBack, expect, restart, tab, test } from './openApp.ts';
import { approve, button, chooseCheapestTrain, chooseJourney, findJourneys } from './purchase.ts';
import { chooseTrainTicket } from './steps.ts';
import { inBrowser } from './Traveller.ts';

// A ticket is issued some time after it was paid, and the app may have ended meanwhile.

const HOUR = 3_600_000;

const getPaid = ({ world }: Backend) => [...getSales(world).orders.values()].filter(isPaid);

const placeholders = (page: Page) => page.getByText('Kjøp er gjennomført').filter({ visible: true });

test('keeps waiting for a paid ticket after a restart, and warns before buying the same train', async ({
  page,
  backend,
}) => {
  Object.assign(getSales(backend.world), { fixedPrices: true });
  backend.world.timeToIssue = HOUR;
  await chooseCheapestTrain(page);
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expect.poll(() => getPaid(backend).length).toBe(1);
  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(placeholders(page)).toHaveCount(1);

  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Oslo S', 'Bergen stasjon');
  await chooseJourney(page);
  await chooseTrainTicket(inBrowser(page), 'Lavpris');
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await expect(page.getByText('Du har allerede en billett for denne strekningen.')).toBeVisible();
  expect(getPaid(backend)).toHaveLength(1);

  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(placeholders(page)).toHaveCount(1);
  await page.clock.fastForward(180_000);
  for (const trip of getTrips(backend.world)) delete trip.readyFrom;
  await comeBack(page);
  await expect(button(page, /^Oslo S.*Bergen stasjon.*Detaljer/)).toBeVisible();
  await expect(placeholders(page)).toHaveCount(0);
});
