import { getSales } from '../backend/orders/orderStore.ts';
import { getPayments } from '../backend/orders/payments.ts';
import { getPeriodSales } from '../backend/orders/periodSales.ts';
import { beginScenario } from '../backend/scenarios.ts';
import {
  comeBack,
  expect,
  expectAccessible,
  openOtherPhone,
  restart,
  signIn,
  startOnHomeTab,
  startSignedIn,
  tab,
  test,
  testWithFailures,
} from './openApp.ts';
import { chooseAddresses, offer } from './orderTaxi.ts';
import { askAgain, button, getBodies, radio } from './purchase.ts';
import {
  countOrders,
  expectPrice,
  expectZoneTicket,
  field,
  getPaidOrders,
  goToPayment,
  inOslo,
  mockPosition,
  ORDERS,
  openZoneTickets,
  payByCard,
  payWithoutAnswer,
  SEARCHES,
  signInToPay,
} from './zoneTicket.ts';

test.use(inOslo);
testWithFailures.use(inOslo);

test('a family buys a ticket for the zone they are in, and signs in before paying', async ({ page, backend }) => {
  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
  await expect(page.getByText('Reis med Vovav og andre selskaper')).toBeVisible();
  await openZoneTickets(page);
  await expect(field(page, 'Reise fra')).toHaveValue('Min posisjon');
  await expect(field(page, 'Reise til')).toHaveValue('Sone 1');
  await expectPrice(page, '42 kr');
  await expect(page.getByText('Gyldig i Sone 1, 1 time')).toBeVisible();
  await expectAccessible(page);
  await button(page, '1 voksen.Endre reisende').click();
  await button(page, 'Legg til Barn').click();
  await expectAccessible(page);
  await button(page, 'Bekreft').click();
  await expectPrice(page, '63 kr');
  expect(getBodies(backend, SEARCHES)).toHaveLength(2);
  expect(getBodies(backend, SEARCHES)[1]).toMatchObject({ passengers: [{ type: 'ADULT' }, { type: 'CHILD' }] });
  await goToPayment(page);
  await signInToPay(page);
  await payByCard(page);
  await expectZoneTicket(page, backend, 'Sone 1');
  expect(countOrders(backend)).toBe(2);
});

test('keeps the focus in a field that is pressed while a dialog closes', async ({ page }) => {
  await page.goto('/');
  await openZoneTickets(page);
  await button(page, '1 voksen.Endre reisende').click();
  await button(page, 'Legg til Barn').click();
  await button(page, 'Bekreft').click();
  await field(page, 'Reise til').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.keyboard.type('Ask');
  await expect(field(page, 'Reise til')).toHaveValue('Ask');
});

test('applies the traveller’s discount after a sign-in before the payment', async ({ page, backend }) => {
  beginScenario(backend.world, 'discounts');
  await page.goto('/');
  await openZoneTickets(page);
  await expectPrice(page, '42 kr');
  await goToPayment(page);
  await signInToPay(page);
  await expect(page.getByText('Prisen er endret til 34 kr.').last()).toBeVisible();
  await goToPayment(page);
  await payByCard(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  expect(getPayments(backend.world).charges.map(({ value }) => value)).toEqual([3400]);
});

testWithFailures(
  'shows no price without the traveller’s discount while the login can’t be renewed',
  async ({ page, backend }) => {
    beginScenario(backend.world, 'discounts');
    await startSignedIn(page);
    backend.fail({ path: '/identity', method: 'POST', status: 500 });
    await page.clock.fastForward(1000 * backend.world.tokenLifetime);
    await openZoneTickets(page);
    await expect(button(page, 'Prøv igjen').filter({ visible: true })).toBeVisible();
    await expect(page.getByText('42 kr')).toHaveCount(0);
    await askAgain(page, backend, 'Prøv igjen', button(page, 'Totalt: 34 kr.Prisdetaljer'));
    await goToPayment(page);
    await payByCard(page);
    await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
    expect(getPayments(backend.world).charges.map(({ value }) => value)).toEqual([3400]);
  },
);

test('sends a ticket to somebody else, who picks it up on another phone', async ({ page, browser, backend }) => {
  await page.addInitScript(() => {
    const share = async ({ text }: ShareData) => void Object.assign(window, { sharedText: text });
    Object.defineProperty(navigator, 'share', { value: share });
  });
  const countStandings = () => backend.world.requests.filter(({ path }) => /rolling-discount/.test(path)).length;
  await startOnHomeTab(page);
  await expect.poll(countStandings).toBe(1);
  await openZoneTickets(page);
  await button(page, '1 voksen.Endre reisende').click();
  await page.getByRole('checkbox', { name: 'Send billetten til noen andre' }).click();
  await button(page, 'Bekreft').click();
  await expect(button(page, /^Torsdag, 12\. mars, kl\. 13:\d\d$/)).toBeDisabled();
  await expectPrice(page, '42 kr');
  expect(getBodies(backend, SEARCHES).at(-1)).toMatchObject({
    isTicketForOthers: true,
    validFrom: expect.stringMatching(/^2026-03-12T13:2/),
  });
  await goToPayment(page);
  await payByCard(page);
  await expect(page.getByRole('heading', { name: 'Send billetten' })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Send billett').click();
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect.poll(countStandings).toBe(2); // tickets for others also count for the discount
  const message = await page.evaluate(() => (window as unknown as { sharedText: string }).sharedText);
  const [link = ''] = /http\S+/.exec(message) ?? [];
  expect(link).toMatch(new RegExp(`/hjem/${getPaidOrders(backend)[0]?.period?.ticketId}$`));

  const sven = await openOtherPhone(browser, backend);
  await sven.goto(link);
  await signIn(sven, () => button(sven, 'Logg inn').last().click(), 'sven');
  await button(sven, 'Hent billett').click();
  await expect(sven.getByText('Enkeltbillett, Sone 1').filter({ visible: true })).toBeVisible();
  await sven.context().close();
});

test('lets the traveller choose company and zones if there is no position', async ({ page, context }) => {
  await context.clearPermissions();
  await page.goto('/');
  await openZoneTickets(page);
  await expect(page.getByRole('heading', { name: 'Velg kollektivselskap' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('radio', { name: /^Vovav/ }).click();
  await button(page, 'Tilbake').last().click();
  await button(page, 'Sone 1').click();
  await expectAccessible(page);
  await button(page, 'Sone 12').click();
  await expectPrice(page, '62 kr');
  await button(page, 'Legg til Sone 2V').click();
  await expectPrice(page, '82 kr');
  await expect(page.getByText('Sone 2V lagt til').first()).toBeVisible();
  // The company is remembered.
  await restart(page);
  await tab(page, 'Søk og kjøp').click();
  await expect(page.getByText('Reis med Vovav og andre selskaper')).toBeVisible();
});

testWithFailures(
  'keeps the purchase unchanged if the traveller moves to another region while paying in Vipps',
  async ({ page, backend }) => {
    const moveTo = await mockPosition(page);
    await page.addInitScript(() => localStorage.setItem('tavo.installedApps', 'vipps'));
    await page.goto('/');
    await openZoneTickets(page);
    await expectPrice(page, '42 kr');
    await goToPayment(page);
    await signInToPay(page);
    await button(page, 'Endre betalingsmåte').click();
    await radio(page, 'Vipps').click();
    const opened = page.waitForEvent('popup');
    await button(page, 'Betal med Vipps').click();
    const vipps = await opened;
    const answered = page.waitForResponse(/location\/geolocation/);
    await moveTo(60.3913, 5.3221);
    await answered;
    await expect(button(page, 'Valgt operatør er VOVAV Endre lokaloperatørknapp')).toHaveCount(1);
    await expect(field(page, 'Reise til')).toHaveValue('Sone 1');
    await vipps.getByRole('button', { name: 'Godkjenn uten å si fra' }).click();
    await expectZoneTicket(page, backend, 'Sone 1');
  },
);

test('follows the traveller’s position until the ticket is paid', async ({ page }) => {
  const moveTo = await mockPosition(page);
  await startSignedIn(page);
  await openZoneTickets(page);
  await expect(field(page, 'Reise til')).toHaveValue('Sone 1');
  await goToPayment(page);
  await button(page, 'Lukk skuff').click();
  await moveTo(59.9529, 11.0455);
  await expect(field(page, 'Reise til')).toHaveValue('Sone 2V');
  await expect(page.getByText('Gyldig i Sone 2V, 1 time')).toBeVisible();
  await moveTo(60.3913, 5.3221);
  await expect(button(page, 'Valgt operatør er SKYSS Endre lokaloperatørknapp')).toBeVisible();
  await expect(field(page, 'Reise til')).toHaveValue('Sone A');
  await expect(page.getByText('Gyldig i Sone A, 1 time')).toBeVisible();
});

testWithFailures('buys no second ticket while the first payment is unconfirmed', async ({ page, backend }) => {
  await startSignedIn(page);
  await openZoneTickets(page);
  await goToPayment(page);
  await payWithoutAnswer(page, backend);
  await page.mouse.click(195, 20);
  await button(page, 'Tilbake').click();
  await openZoneTickets(page);
  await expectPrice(page, '42 kr');
  const orders = countOrders(backend);
  await goToPayment(page);
  await expect(page.getByText('Vi vet ikke om betalingen gikk gjennom.')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Betal med/ })).toHaveCount(0);
  expect(countOrders(backend)).toBe(orders);
  await askAgain(page, backend, 'Sjekk igjen', page.getByRole('tab', { name: 'Hjem', selected: true }));
  await expectZoneTicket(page, backend, 'Sone 1');
});

testWithFailures(
  'buys a ticket for tomorrow while the payment of today’s ticket is unconfirmed',
  async ({ page, backend }) => {
    await startSignedIn(page);
    await openZoneTickets(page);
    await goToPayment(page);
    await payWithoutAnswer(page, backend);
    const [today] = getSales(backend.world).orders.keys();
    backend.world.failures.length = 0;
    backend.fail({ path: `/booking/api/orders/${today}`, cut: true });
    await page.mouse.click(195, 20);
    await button(page, /^Torsdag, 5\. mars/).click();
    await page.getByText('Reis senere').click();
    await page.getByText('fr. 6. mars').click();
    await button(page, 'Bekreft').click();
    await expect(button(page, /^Fredag, 6\. mars/)).toBeVisible();
    await goToPayment(page);
    await payByCard(page);
    await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
    expect(getPaidOrders(backend).map(({ period }) => period?.product.validFrom)).toEqual([
      expect.stringMatching(/^2026-03-05/),
      expect.stringMatching(/^2026-03-06/),
    ]);
  },
);

testWithFailures(
  'shows a failed order and a changed price, and orders anew at the next press',
  async ({ page, backend }) => {
    const { world } = backend;
    await page.goto('/');
    await openZoneTickets(page);
    await expectPrice(page, '42 kr');
    backend.fail({ path: ORDERS, status: 409, json: { message: 'Du har allerede en billett' }, times: 1 });
    await goToPayment(page);
    await expect(page.getByText('Du har allerede en billett')).toBeVisible();
    await button(page, 'OK').click();

    // More expensive than in the search: the app says so first, and the next press pays.
    getPeriodSales(world).surcharge = 900;
    await goToPayment(page);
    await expect(page.getByText('Prisen er endret til 51 kr.').last()).toBeVisible();
    await expectPrice(page, '51 kr');
    await expect(page.getByText('Logg inn for å fullføre kjøpet')).toHaveCount(0);

    // Two quick presses, a slow answer.
    backend.fail({ path: ORDERS, delay: 1500, times: 1 });
    const orders = countOrders(backend);
    await button(page, 'Til betaling').dblclick();
    await signInToPay(page);
    expect(countOrders(backend)).toBe(orders + 1);
    await expect(page.getByText('51 kr', { exact: true }).last()).toBeVisible();
    await payByCard(page);
    await expectZoneTicket(page, backend, 'Sone 1');
  },
);

testWithFailures(
  'hides the code of a ticket that Kari was about to send when Sven signs in',
  async ({ page, backend }) => {
    await startOnHomeTab(page);
    await openZoneTickets(page);
    await button(page, '1 voksen.Endre reisende').click();
    await page.getByRole('checkbox', { name: 'Send billetten til noen andre' }).click();
    await button(page, 'Bekreft').click();
    await goToPayment(page);
    await payByCard(page);
    const code = page.getByText('Referansekode:'); // anybody who has it can take the ticket
    await expect(code).toBeVisible();
    backend.world.refreshTokens.clear();
    await page.clock.fastForward(1000 * backend.world.tokenLifetime);
    await comeBack(page);
    await page.evaluate(() => localStorage.setItem('tavo.push', 'tab/taxi'));
    await button(page, 'Nå').click();
    await chooseAddresses(page);
    await button(page, 'Bestill taxi').click();
    await offer(page).click();
    await signIn(page, () => button(page, 'Logg inn').filter({ visible: true }).last().click(), 'sven');
    await expect(button(page, 'Bestill taxi')).toHaveCount(0);
    await expect(code).toHaveCount(0);
  },
);
