import { expect, type Page } from '@playwright/test';

/** Opens a screen by navigation, for tests of screens that no button leads to yet. */
export const openScreen = (page: Page, route: string, screen: string, params: string): Promise<void> =>
  expect(() => page.evaluate(navigate, { route, screen, params })).toPass();

function navigate({ route, screen, params }: { route: string; screen: string; params: string }): void {
  interface Fiber {
    memoizedProps?: { navigation?: { navigate?: (route: string, params: object) => void } } | null;
    child?: Fiber | null;
    sibling?: Fiber | null;
  }
  const root = document.querySelector('#root') as unknown as Record<string, Fiber>;
  const key = Object.keys(root).find((name) => name.startsWith('__reactContainer'));
  const waiting: Fiber[] = [root[key ?? ''] as Fiber];
  while (waiting.length > 0) {
    const fiber = waiting.pop();
    const navigation = fiber?.memoizedProps?.navigation;
    if (navigation?.navigate) {
      navigation.navigate(route, { screen, params: new Function(`return ${params}`)() });
      return;
    }
    for (const next of [fiber?.sibling, fiber?.child]) if (next) waiting.push(next);
  }
  throw new Error('No screen yet');
}
