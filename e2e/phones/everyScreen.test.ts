import { setTimeout } from 'node:timers/promises';
import { ROUTES_WITH_DATA } from '../routesWithData.ts';
import { expect, test } from './openPhone.ts';
import type { Phone } from './phone.ts';
import { signIn } from './purchase.ts';

/** Milliseconds for a screen to load and render, and to close. */
const [LOOK, LEAVE] = [500, 300];

interface Navigation {
  getState?(): { index: number; routeNames: string[] } | undefined;
  navigate(name: string, params: object): void;
  popToTop(): void;
}

interface Fiber {
  memoizedProps?: { navigation?: Navigation };
  return?: Fiber;
}

/** Returns the navigation object of the stack whose first screen has the given name. */
function findNavigation({ views }: Phone, first: string): Navigation {
  for (const { handle } of views) {
    for (let fiber = handle as Fiber | undefined; fiber; fiber = fiber.return) {
      const navigation = fiber.memoizedProps?.navigation;
      if (navigation?.getState?.()?.routeNames[0] === first) return navigation;
    }
  }
  throw new Error(`${first} isn’t open`);
}

for (const [stack, first, door] of [
  ['main stack', 'BottomTabNavigator', 'Hjem'],
  ['home tab', 'HomeScreen', 'Hjem'],
  ['menu', 'MenuScreen', 'Meny'],
] as const) {
  test(`every screen passes valid values to its native views and modules: ${stack}`, async ({ phone, backend }) => {
    backend.reset('sampleTickets');
    backend.world.isEveryFeatureOn = true;
    await signIn(phone);
    phone.restart();
    await phone.press('Hjem');
    await phone.press(door);
    const names = findNavigation(phone, first).getState?.()?.routeNames.slice(1) ?? [];
    expect(names.length).toBeGreaterThan(10);
    for (const name of names.filter((one) => !ROUTES_WITH_DATA.has(one))) {
      // Opens a flow on its first screen.
      findNavigation(phone, first).navigate(name, { screen: undefined });
      await setTimeout(LOOK);
      expect([...phone.faults], name).toEqual([]);
      const navigation = findNavigation(phone, first);
      // The screen may have closed by itself. Calling this on the first screen would close the whole stack.
      if (navigation.getState?.()?.index) navigation.popToTop();
      await setTimeout(LEAVE);
    }
  });
}
