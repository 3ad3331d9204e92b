// Measures how soon a bought ticket is on the screen when nothing answers: see bench.ts.
import type { Browser } from '@playwright/test';
import { isServicePath } from '../backend/servicePaths.ts';
import type { Backend } from '../backend/startBackend.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import { openLogin, signIn } from '../e2e/openApp.ts';

const ROUNDS = 9;
/** On the ticket's card. */
const BUTTON = 'Detaljer';

/** Milliseconds from opening the app until the ticket is on the home screen. */
export async function benchTicket(browser: Browser, { world, address }: Backend): Promise<void> {
  await buyTrip(world, { from: 'OSL', to: 'DRM', date: world.now().toISOString() });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'nb-NO' });
  const page = await context.newPage();
  await page.goto(address);
  await openLogin(page);
  await signIn(page, () => page.getByRole('button', { name: 'Logg inn', exact: true }).click());
  while (!world.requests.some(({ path }) => path === '/user/validationdata')) await page.waitForTimeout(100);
  await page.waitForTimeout(1000); // until the phone has written it all down

  await context.route(
    ({ pathname }) => isServicePath(pathname),
    () => {}, // never answers
  );
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await page.goto(address, { waitUntil: 'commit' });
    times.push(
      await page.evaluate(
        (button) =>
          new Promise<number>((resolve) => {
            const look = () =>
              document.body?.textContent.includes(button) ? resolve(performance.now()) : requestAnimationFrame(look);
            look();
          }),
        BUTTON,
      ),
    );
  }
  await context.close();
  const time = times.toSorted((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? Number.NaN;
  console.log(`Start to a stored ticket on the screen, while nothing answers: ${time.toFixed(0)} ms`);
}
