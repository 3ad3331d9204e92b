import { getTrips } from '../backend/tickets/trips.ts';
import { expect, openOtherPhone, restart, startOnHomeTab, tab, test } from './openApp.ts';
import { approve, button, chooseCheapestTrain } from './purchase.ts';
import { readCode } from './readCode.ts';

test('moves a ticket to another phone and shows it there', async ({ page: oldPhone, browser, backend }) => {
  await chooseCheapestTrain(oldPhone);
  await button(oldPhone, 'Til betaling').click();
  await button(oldPhone, 'Betal med Visa').click();
  await approve(oldPhone);
  await expect(button(oldPhone, 'Vis billett')).toBeVisible();

  const newPhone = await openOtherPhone(browser, backend);
  await startOnHomeTab(newPhone);
  await expect(button(newPhone, 'Vis billett')).toBeHidden();
  await button(newPhone, 'Flytt hit, til denne telefonen').click();
  const [trip] = getTrips(backend.world);
  const isThrough = new Date(backend.world.now().getTime() + 60_000).toISOString();
  Object.assign(trip as object, { hideValidationButtonUntil: isThrough });
  await button(newPhone, 'Flytt hit').click();
  await expect(button(newPhone, 'Flytt hit, til denne telefonen')).toBeHidden();
  await expect(button(newPhone, 'Vis billett')).toBeHidden();
  await newPhone.clock.fastForward('01:00');
  await button(newPhone, 'Vis billett').click();
  await button(newPhone, /Vis QR-kode$/)
    .first()
    .click();
  expect((await readCode(newPhone))?.data).toMatch(/^TAVO\|\d+\|2026-12-22$/);
  await newPhone.context().close();

  await restart(oldPhone);
  await tab(oldPhone, 'Hjem').click();
  await expect(button(oldPhone, 'Flytt hit, til denne telefonen')).toBeVisible();
  await expect(button(oldPhone, 'Vis billett')).toBeHidden();
});
