import { type BrowserContext, expect, type Page } from '@playwright/test';
import type { Backend } from '../backend/startBackend.ts';
import type { World } from '../backend/world.ts';

/** What a traveller had before them when they pressed something, or when the journey ended. */
export interface Look {
  /** What was pressed; nothing at the end. */
  press: string;
  /** All that could be read: an open drawer, the page under it, and what was typed. */
  text: string;
  /** The names of all buttons, also of those that show none. */
  buttons: string[];
  /** Who was signed in. */
  userId: string | null;
  /** Which phone it was. */
  phone: string;
  /** How many requests the backend had got by then. */
  requests: number;
  /** Milliseconds by this machine's clock. */
  time: number;
}

/** What the phone itself knows of it. */
type Seen = Omit<Look, 'requests' | 'time'>;

const looksOfWorlds = new WeakMap<World, Look[]>();

/** For the checks with which every journey ends. */
export function getLooks(world: World): Look[] {
  const looks = looksOfWorlds.get(world) ?? [];
  looksOfWorlds.set(world, looks);
  return looks;
}

/** As it is read, wherever its words may break. */
export const noteLook = ({ world }: Backend, { text, ...look }: Seen): void =>
  void getLooks(world).push({
    ...look,
    text: text.replace(/[\u00AD\u200B]/g, '').replace(/[^\S\n]/g, ' '),
    requests: world.requests.length,
    time: Date.now(),
  });

declare global {
  interface Window {
    look: (pressed?: Element | null) => Seen;
    noteLook: (look: Seen) => void;
  }
}

/** Notes what stands in the app at each press. */
export async function noteLooks(phone: BrowserContext, backend: Backend): Promise<void> {
  await phone.exposeBinding('noteLook', (_, look) => noteLook(backend, look));
  await phone.addInitScript(() => {
    window.look = (pressed) => ({
      press: pressed?.ariaLabel ?? pressed?.textContent ?? '',
      text: [
        // biome-ignore lint/performance/useDomNodeTextContent: it leaves out what is hidden
        document.body.innerText,
        ...[...document.querySelectorAll('input')].filter((one) => one.checkVisibility()).map(({ value }) => value),
      ].join('\n'),
      buttons: [...document.querySelectorAll('[role=button]')]
        .filter((one) => one.checkVisibility({ visibilityProperty: true }))
        .map((one) => one.ariaLabel ?? one.textContent),
      userId: sessionStorage.getItem('host.userId'),
      phone: localStorage.getItem('host.installationId') ?? '',
    });
    const isApp = () => window === window.top && document.getElementById('root') !== null;
    const note = ({ target }: Event) => {
      if (isApp()) window.noteLook(window.look((target as Element).closest('[role]')));
    };
    addEventListener('click', note, { capture: true });
  });
}

const isApp = (page: Page) => !page.isClosed() && page.locator('#root').count();

/** Milliseconds in which the app has shown what it loads. */
const PATIENCE = 15_000;

/** Notes what stands there at the end. What isn't right yet may still be on its way. */
export async function noteLastLook(phone: BrowserContext, backend: Backend, check: () => void): Promise<void> {
  const looks = getLooks(backend.world);
  const { length } = looks;
  const look = async () => {
    looks.length = length;
    for (const page of phone.pages())
      if (await isApp(page)) noteLook(backend, await page.evaluate(() => window.look()));
    check();
  };
  await expect(look)
    .toPass({ timeout: PATIENCE })
    .catch(() => {});
}
