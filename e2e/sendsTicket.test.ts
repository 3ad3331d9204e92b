import type { Page } from '@playwright/test';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import {
  closeApp,
  expect,
  expectAccessible,
  openMenu,
  openOtherPhone,
  signIn,
  startOnHomeTab,
  tab,
  test,
} from './openApp.ts';
import { passTime } from './passTime.ts';
import { button } from './purchase.ts';
import { readCode } from './readCode.ts';

test.use({ now: '2026-12-22T22:30:00Z' });

const card = (page: Page) => button(page, /Oslo S.*Drammen stasjon.*Detaljer/);

test('sends a ticket that somebody else picks up, and lists it among the sent ones', async ({
  page: kari,
  browser,
  backend,
}) => {
  const { world } = backend;
  await buyTrip(world, { from: 'OSL', to: 'DRM', date: '2026-12-23T08:00:00+01:00' });
  await kari.addInitScript(() => {
    const share = async ({ text }: ShareData) => void Object.assign(window, { sharedText: text });
    Object.defineProperty(navigator, 'share', { value: share });
  });
  await startOnHomeTab(kari);
  await card(kari).click();
  await button(kari, 'Send billetten til en annen').click();
  await expect(kari.getByText('I morgen', { exact: true })).toBeVisible();
  await expectAccessible(kari);
  await button(kari, 'Send billetten').click();
  const message = await kari.evaluate(() => (window as unknown as { sharedText: string }).sharedText);
  const [link = ''] = /http\S+/.exec(message) ?? [];
  expect(link).toMatch(/\/hjem\/ABC-123-DEF$/);
  await closeApp(kari); // her clock is paused while the backend's isn't

  const sven = await openOtherPhone(browser, backend);
  await sven.goto(link);
  await expect(sven.getByText('Logg inn for å hente billett')).toBeVisible();
  await signIn(sven, () => button(sven, 'Logg inn').last().click(), 'sven');
  await expect(sven.getByText('2 reisende')).toBeVisible();
  await expectAccessible(sven);
  await button(sven, 'Hent billett').click();
  await expect(card(sven)).toBeVisible();

  await passTime(sven, backend, 6);
  await sven.goto('/');
  await tab(sven, 'Hjem').click();
  await button(sven, 'Vis billett').click();
  await button(sven, /Vis QR-kode$/)
    .first()
    .click();
  expect((await readCode(sven))?.data).toMatch(/^TAVO\|\d+\|2026-12-23$/);
  await sven.context().close();

  await kari.clock.fastForward('06:00:00');
  await kari.goto('/');
  await openMenu(kari);
  await expect(card(kari)).toBeHidden();
  await button(kari, 'Mine billetter og reiser').click();
  await button(kari, 'Videresendte billetter').click();
  await button(kari, /Oslo S.*Drammen stasjon.*En annen reisende har hentet billetten/).click();
  await expect(kari.getByText('Voksen, Barn')).toBeVisible();
  await expectAccessible(kari);
});
