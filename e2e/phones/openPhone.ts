import { test as base, expect } from '@playwright/test';
import { type Backend, startBackend } from '../../backend/startBackend.ts';
import { expectAnswered, expectWhatAlwaysHolds } from '../expectWhatAlwaysHolds.ts';
import { storedAfterOnboarding } from '../skipOnboarding.ts';
import { Phone } from './phone.ts';
import type { System } from './specs.ts';

/** Every test has its own phone and backend, and fails on each fault of the app and each error in its log. */
export const test = base.extend<{ system: System; stored: Record<string, string>; backend: Backend; phone: Phone }>({
  system: ['android', { option: true }],
  /** Data stored by an earlier run of the app. */
  stored: [{}, { option: true }],
  backend: async ({ system: _ }, use) => {
    const backend = await startBackend({ now: new Date('2026-12-22T10:00:00Z') });
    await use(backend);
    await backend.stop();
    expectWhatAlwaysHolds(backend);
  },
  phone: async ({ system, stored, backend }, use) => {
    const phone = new Phone(system, backend, { ...storedAfterOnboarding, ...stored });
    await use(phone);
    phone.stop();
    expectAnswered(backend);
    expect([...phone.faults]).toEqual([]);
    expect(backend.world.logs.filter(({ level }) => level === 'ERROR')).toEqual([]);
  },
});

export { expect };
