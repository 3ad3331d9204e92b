import type { Page } from '@playwright/test';
import type { Backend } from '../backend/startBackend.ts';

const HOUR = 3_600_000;

/**
 * Advances the browser's and the backend's clocks together. Otherwise the next answer would tell the app that the
 * browser's clock is wrong.
 */
export async function passTime({ clock }: Page, { world }: Backend, hours: number): Promise<void> {
  const { now } = world;
  world.now = () => new Date(now().getTime() + hours * HOUR);
  await clock.fastForward(hours * HOUR);
}
