import { expect } from '@playwright/test';
import type { Backend } from '../backend/startBackend.ts';
import { getLooks } from './looks.ts';

/** Whoever is refused something reads so before they press again: a screen that merely closes says nothing new. */
export function expectRefusalTold({ world }: Backend): void {
  const found = getLooks(world).flatMap(({ text, phone, refused }, index, looks) => {
    const before = looks.slice(0, index).findLast((look) => look.phone === phone);
    const news = refused.slice(before?.refused.length);
    const known = new Set(before?.text.split('\n'));
    const isTold = text.split('\n').some((line) => !known.has(line));
    return before && !isTold
      ? news.map((one) => `After “${before.press}”, ${one} was refused, which isn’t said in: ${text}`)
      : [];
  });
  expect(found).toEqual([]);
}
