import type { Backend } from '../backend/startBackend.ts';
import { expectFlexTicketUsed } from './expectFlexTicketUsed.ts';
import { expectNamedBeforePaid } from './expectNamedBeforePaid.ts';
import { expectNothingOfOthers } from './expectNothingOfOthers.ts';
import { expectRefusalTold } from './expectRefusalTold.ts';
import { expectRightMoney } from './expectRightMoney.ts';
import { expectTicketShown } from './expectTicketShown.ts';

/** What the app says in answer to something, which may take it a moment. */
export function expectAnswered(backend: Backend): void {
  expectTicketShown(backend);
  expectRefusalTold(backend);
}

/** With this every journey ends, in browsers and on phones, and every walk at random: it holds whatever was done. */
export function expectWhatAlwaysHolds(backend: Backend): void {
  expectRightMoney(backend);
  expectNothingOfOthers(backend);
  expectNamedBeforePaid(backend);
  expectFlexTicketUsed(backend);
  expectAnswered(backend);
}
