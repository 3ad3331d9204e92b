import type { Page } from '@playwright/test';
import { findBrokenWords, findLostFocus, findTooWide, letDraw } from './findBarriers.ts';
import { expect, openMenu, restart, startSignedIn, tab, test } from './openApp.ts';
import { button } from './purchase.ts';
import { ROUTES_WITH_DATA } from './routesWithData.ts';

test.setTimeout(300_000);

interface StackNavigation {
  getState: () => { index: number; routeNames: string[] } | undefined;
  navigate: (name: string) => void;
  popToTop: () => void;
}

/** Gives access to the navigation of the open stack whose first screen has the given name. */
const inStack = <Result>(
  page: Page,
  first: string,
  use: (navigation: StackNavigation, name: string) => Result,
  name = '',
) =>
  page.evaluate(
    ([wanted, work, argument]) => {
      interface Fiber {
        memoizedProps?: { navigation?: StackNavigation };
        child?: Fiber;
        sibling?: Fiber;
        stateNode?: { current: Fiber };
      }
      const root = document.querySelector('#root') as unknown as Record<string, Fiber>;
      // React keeps two trees, one of which may lack the latest changes.
      const todo = Object.keys(root)
        .filter((key) => key.startsWith('__reactContainer'))
        .map((key) => root[key]?.stateNode?.current);
      while (todo.length) {
        const fiber = todo.pop();
        if (!fiber) continue;
        const navigation = fiber.memoizedProps?.navigation;
        if (navigation?.navigate && navigation.getState?.()?.routeNames[0] === wanted)
          return new Function('navigation', 'name', `return (${work})(navigation, name)`)(navigation, argument);
        todo.push(fiber.sibling, fiber.child);
      }
    },
    [first, String(use), name] as const,
  ) as Promise<Result>;

const wayBack = (page: Page) => page.getByRole('button', { name: /^(Tilbake|Gå tilbake|Lukk|Avbryt)/ });

/** Texts and fields of the topmost screen, without header and tabs. */
const readContent = (page: Page) =>
  page.evaluate(() => {
    const seen: string[] = [];
    const all = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (all.nextNode()) {
      const range = document.createRange();
      range.selectNode(all.currentNode);
      const { left, top, width, height } = range.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      const element = all.currentNode.parentElement;
      if (width && y > 60 && y < 780 && document.elementsFromPoint(x, y)[0]?.contains(element))
        seen.push(all.currentNode.textContent ?? '');
    }
    for (const field of document.querySelectorAll(
      'input, textarea, iframe, [role=img], [role=button], [role=progressbar]',
    )) {
      const { left, top, width, height } = field.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      if (width && y > 60 && y < 780 && document.elementsFromPoint(x, y)[0]?.contains(field))
        seen.push(`<${field.getAttribute('aria-label') ?? field.getAttribute('placeholder') ?? field.tagName}>`);
    }
    return seen.join(' ');
  });

/** Stacks that can only be left by answering. */
const WITHOUT_WAY_BACK = new Set(['OnboardingStack', 'NewProfileStack']);

const openHome = (page: Page) => tab(page, 'Hjem').click();

for (const [stack, first, open, half] of [
  ['main stack, first half', 'BottomTabNavigator', openHome, 0],
  ['main stack, second half', 'BottomTabNavigator', openHome, 1],
  ['home tab', 'HomeScreen', openHome],
  ['menu, first half', 'MenuScreen', openMenu, 0],
  ['menu, second half', 'MenuScreen', openMenu, 1],
] as const) {
  test(`every screen has content, readable text and a way back: ${stack}`, async ({ page, backend }) => {
    backend.reset('sampleTickets');
    backend.world.isEveryFeatureOn = true;
    await page.addInitScript(() => window === window.top && localStorage.setItem('tavo.fontScale', '2'));
    await startSignedIn(page);
    await expect(button(page, 'Logg inn')).toHaveCount(0);
    await restart(page);
    await open(page);
    await letDraw(page); // pressing the active tab returns to its first screen one frame later
    await expect.poll(() => inStack(page, first, (navigation) => navigation.getState()?.index)).toBe(0);
    let names: string[] = [];
    const readNames = async () => {
      names = (await inStack(page, first, (navigation) => navigation.getState()?.routeNames)) ?? [];
      return names.length;
    };
    await expect.poll(readNames).toBeGreaterThan(10);
    const chosen = names.slice(1).filter((name, at) => !ROUTES_WITH_DATA.has(name) && (half ?? at % 2) === at % 2);
    for (const name of chosen) {
      await test.step(name, async () => {
        await page.evaluate(() => (document.activeElement as HTMLElement).blur());
        await inStack(page, first, (navigation, to) => navigation.navigate(to), name);
        // The title takes the focus once the screen has covered the previous one.
        await expect.poll(() => findLostFocus(page)).toEqual([]);
        await expect.poll(() => readContent(page)).not.toBe('');
        const content = await readContent(page);
        expect(content).not.toMatch(/Vi fikk ikke åpnet denne siden|Noe gikk (feil|galt)/);
        const hasWayBack = !WITHOUT_WAY_BACK.has(name);
        if (hasWayBack) await expect(wayBack(page).filter({ visible: true }).first()).toBeVisible();
        await expect.poll(() => findBrokenWords(page)).toEqual([]);
        await expect.poll(() => findTooWide(page)).toEqual([]);
        await inStack(page, first, (navigation) => navigation.popToTop());
        await page.waitForTimeout(400);
      });
    }
  });
}
