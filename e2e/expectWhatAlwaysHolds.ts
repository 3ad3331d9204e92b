import type { Backend } from '../backend/startBackend.ts';
import { expectFlexTicketUsed } from './expectFlexTicketUsed.ts';
import { expectNamedBeforePaid } from './expectNamedBeforePaid.ts';
import { expectNothingOfOthers } from './expectNothingOfOthers.ts';
import { expectRefusalTold } from './expectRefusalTold.ts';
import { expectRightMoney } from './expectRightMoney.ts';
import { expectTicketShown } from './expectTicketShown.ts';

/**
 * Checks of the app's reactions, which may take a moment. Run them while the app still shows its last screen, which
 * can't have a ticket that is handed out later.
 */
export function expectAnswered(backend: Backend): void {
  expectTicketShown(backend);
  expectRefusalTold(backend);
}

/** Checks that end every test in browsers and on phones, and every random walk. They hold whatever was done. */
export function expectWhatAlwaysHolds(backend: Backend): void {
  expectRightMoney(backend);
  expectNothingOfOthers(backend);
  expectNamedBeforePaid(backend);
  expectFlexTicketUsed(backend);
}
