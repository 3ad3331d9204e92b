import type { Page } from '@playwright/test';
import { expect, seenText, test, testWithFailures } from './openApp.ts';
import { askAgain, choosePlaces, journeys } from './purchase.ts';

const SEARCH = '/itinerary/api/travel-planner/search';
const OFFERS = '/booking/api/offer';

const days = (page: Page) => page.getByRole('heading', { name: /^(I går|I dag|I morgen|\d.*)$/ });
/** The times on the cards, such as "08:12–10:00". */
const getTimes = async (page: Page) =>
  (await journeys(page).allInnerTexts()).map((text) => text.replace(/\s/g, '').slice(0, 11));

async function search(page: Page, from: string, to: string): Promise<void> {
  await page.goto('/');
  await choosePlaces(page, from, to);
}

test('says that a slow search is running, and adds prices without moving the journeys', async ({ page, backend }) => {
  backend.fail({ path: OFFERS, delay: 1500 });
  backend.fail({ path: SEARCH, delay: 1500 });
  await search(page, 'Drammen stasjon', 'Asker');
  await expect(seenText(page, 'Leter etter reiseforslag...')).toBeVisible();
  await expect(journeys(page)).toHaveCount(5);
  const getPlace = () => journeys(page).nth(2).boundingBox();
  const before = await getPlace();
  await expect(page.getByText(/^Fra \d+\skr$/).first()).toBeVisible();
  expect(await getPlace()).toEqual(before);
});

testWithFailures(
  'repeats a failed search with one press, and keeps the list if loading more fails',
  async ({ page, backend }) => {
    backend.fail({ path: SEARCH, cut: true });
    await search(page, 'Drammen stasjon', 'Asker');
    await expect(page.getByText(/Vi fikk ikke tak i reiseforslagene/)).toBeVisible();
    await askAgain(page, backend, 'Prøv igjen', journeys(page));
    await expect(journeys(page)).toHaveCount(5);

    // If loading more results fails, the list stays unchanged.
    backend.fail({ path: SEARCH, status: 503 });
    await page.getByRole('button', { name: 'Vis flere avganger' }).click();
    await expect(page.getByText('Vi får ikke vist senere avganger nå.')).toBeVisible();
    await expect(journeys(page)).toHaveCount(5);
    backend.world.failures.length = 0;
    await page.getByText('Søk på nytt').click();
    await expect(page.getByRole('button', { name: 'Vis flere avganger' })).toBeVisible();
  },
);

test('offers to change the search if nothing is found', async ({ page, backend }) => {
  backend.fail({ path: SEARCH, status: 200, json: { suggestions: [] } });
  await search(page, 'Drammen stasjon', 'Asker');
  await expect(page.getByText('Det går ingen flere avganger denne dagen.')).toBeVisible();
  await expect(days(page)).toHaveText(['I dag']);
  await page.getByRole('button', { name: 'Endre søket' }).click();
  await expect(page.getByText('Tilpass søket ditt')).toBeVisible();
});

test.describe('with the phone in New York', () => {
  test.use({ timezoneId: 'America/New_York' });

  for (const [night, now, shownDays, times, duration] of [
    [
      'across midnight',
      '2026-12-22T22:40:00Z',
      ['I dag', 'I morgen'],
      ['23:50–00:02', '00:05–00:32', '00:20–00:47'],
      '12 min',
    ],
    [
      'when summer time begins',
      '2026-03-29T00:40:00Z',
      ['I dag'],
      ['01:50–03:17', '03:05–03:32', '03:20–03:47'],
      '27 min',
    ],
    [
      'when summer time ends',
      '2026-10-25T00:40:00Z',
      ['I dag'],
      ['02:50–02:17', '02:05–02:32', '02:20–02:47'],
      '27 min',
    ],
  ] as const) {
    test.describe(night, () => {
      test.use({ now });

      test('shows the local times of the stops', async ({ page }) => {
        await search(page, 'Jernbanetorget', 'Lysaker');
        await expect(journeys(page)).toHaveCount(5);
        await expect(days(page)).toHaveText([...shownDays]);
        expect((await getTimes(page)).slice(0, 3)).toEqual(times);
        await expect(journeys(page).first()).toContainText(duration);
      });
    });
  }
});
