import { type BrowserContext, expect, type Page } from '@playwright/test';
import type { Backend } from '../backend/startBackend.ts';
import type { World } from '../backend/world.ts';

/** What the screen showed when something was pressed, or at the end of the test. */
export interface ScreenSnapshot {
  /** The pressed element; empty at the end. */
  press: string;
  /** All readable texts: an open drawer, the page below and typed text. */
  text: string;
  /** The labels of all buttons, including those without visible text. */
  buttons: string[];
  userId: string | null;
  /** The phone's id. */
  phone: string;
  /** The number of requests that the backend had received. */
  requests: number;
  /** Time in milliseconds by the machine's clock. */
  time: number;
}

/** The part that the phone itself knows. */
type Seen = Omit<ScreenSnapshot, 'requests' | 'time'>;

const snapshotsOfWorlds = new WeakMap<World, ScreenSnapshot[]>();

/** For the checks at the end of every test. */
export function getScreenSnapshots(world: World): ScreenSnapshot[] {
  const snapshots = snapshotsOfWorlds.get(world) ?? [];
  snapshotsOfWorlds.set(world, snapshots);
  return snapshots;
}

/** Removes soft hyphens and the like. */
export const recordSnapshot = ({ world }: Backend, { text, ...look }: Seen): void =>
  void getScreenSnapshots(world).push({
    ...look,
    text: text.replace(/[\u00AD\u200B]/g, '').replace(/[^\S\n]/g, ' '),
    requests: world.requests.length,
    time: Date.now(),
  });

declare global {
  interface Window {
    look: (pressed?: Element | null) => Seen;
    recordSnapshot: (look: Seen) => void;
  }
}

/** Records the screen at each press. */
export async function recordSnapshots(phone: BrowserContext, backend: Backend): Promise<void> {
  await phone.exposeBinding('recordSnapshot', (_, look) => recordSnapshot(backend, look));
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
      if (isApp()) window.recordSnapshot(window.look((target as Element).closest('[role]')));
    };
    addEventListener('click', note, { capture: true });
  });
}

const isApp = (page: Page) => !page.isClosed() && page.locator('#root').count();

/** Milliseconds within which the app shows everything that it loads. */
const PATIENCE = 15_000;

/** Records and checks the screen at the end. Retries while the check fails, as content may still be loading. */
export async function recordLastSnapshot(phone: BrowserContext, backend: Backend, check: () => void): Promise<void> {
  const snapshots = getScreenSnapshots(backend.world);
  const { length } = snapshots;
  const look = async () => {
    snapshots.length = length;
    for (const page of phone.pages())
      if (await isApp(page)) recordSnapshot(backend, await page.evaluate(() => window.look()));
    check();
  };
  await expect(look).toPass({ timeout: PATIENCE });
}
