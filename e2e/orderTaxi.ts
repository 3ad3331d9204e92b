import type { Page } from '@playwright/test';
import { expect, openSignedIn } from './openApp.ts';
import { button } from './purchase.ts';
import { fillPlaces, TO_TAXI } from './steps.ts';
import { inBrowser } from './Traveller.ts';

// The steps of ordering a taxi that several journeys share.

export const HERE = { latitude: 59.9131, longitude: 10.7387 };

/** Fills in two addresses in Oslo, after the time has been chosen. */
export const chooseAddresses = (page: Page) => fillPlaces(inBrowser(page), TO_TAXI);

export const offer = (page: Page) => page.getByRole('button', { name: /Byens Taxi/ }).filter({ visible: true });

/** Opens the taxi order by its address, and continues to a chosen offer. */
export async function chooseOffer(page: Page): Promise<void> {
  await openSignedIn(page, '/taxi');
  await button(page, 'Nå').click();
  await chooseAddresses(page);
  await button(page, 'Bestill taxi').click();
  await offer(page).click();
  await expect(button(page, 'Betal med Vipps')).toBeVisible();
}

/** Returns the window of the Vipps app that a press opens. */
export async function openVipps(page: Page, press = () => button(page, 'Betal med Vipps').click()): Promise<Page> {
  const opened = page.waitForEvent('popup');
  await press();
  const vipps = await opened;
  await expect(vipps.getByRole('button', { name: 'Godkjenn', exact: true })).toBeVisible();
  return vipps;
}

export const approveInVipps = (vipps: Page) => vipps.getByRole('button', { name: 'Godkjenn', exact: true }).click();
