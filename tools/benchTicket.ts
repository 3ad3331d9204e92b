// Measures how soon a bought ticket and its code are shown while the backend doesn't answer. Part of bench.ts.
import type { Browser } from '@playwright/test';
import { isServicePath } from '../backend/servicePaths.ts';
import type { Backend } from '../backend/startBackend.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import { openLogin, signIn } from '../e2e/openApp.ts';
import { skipOnboarding } from '../e2e/skipOnboarding.ts';
import { compareWithEmptyApp, type EmptyApp, getFastest } from './compareWithEmptyApp.ts';
import { measurePress } from './measurePress.ts';

const ROUNDS = 9;
/** The button on the ticket's card. */
const BUTTON = 'Detaljer';

/** Makes the trip leave now, since at night the next train may be hours away. */
function leaveNow<Trip extends { earliestValidFrom: string }>(trip: Trip): Trip {
  const wait = Date.parse(trip.earliestValidFrom) - Date.now();
  return JSON.parse(JSON.stringify(trip), (_, value) =>
    /^\d{4}-\d\d-\d\dT/.test(value) ? new Date(Date.parse(value) - wait).toISOString() : value,
  );
}

/** Measures the time until the ticket is on the home screen, and from there until the inspector's code is shown. */
export async function benchTicket(browser: Browser, { world, address }: Backend, emptyApp: EmptyApp): Promise<void> {
  await buyTrip(world, { from: 'OSL', to: 'DRM', date: world.now().toISOString(), change: leaveNow });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'nb-NO',
  });
  await skipOnboarding(context);
  const page = await context.newPage();
  await page.goto(address);
  await openLogin(page);
  await signIn(page, () => page.getByRole('button', { name: 'Logg inn', exact: true }).click());
  while (!world.requests.some(({ path }) => path === '/user/validationdata')) await page.waitForTimeout(100);
  await page.waitForTimeout(1000); // until the phone has stored everything

  await context.route(
    ({ pathname }) => isServicePath(pathname),
    () => {}, // leave the request unanswered
  );
  const times: number[] = [];
  const presses: number[] = [];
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
    presses.push(await measurePress(page, '[aria-label="Vis billett"]', '[aria-label^=Referansenummer]'));
  }
  await context.close();
  console.log(`Start to a stored ticket on the screen, while nothing answers: ${getFastest(times).toFixed(0)} ms`);
  const press = compareWithEmptyApp(getFastest(presses), emptyApp, 'press', 5.5);
  console.log(`"Vis billett" on a processor four times slower: ${press}`);
}
