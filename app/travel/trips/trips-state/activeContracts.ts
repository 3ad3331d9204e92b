import { atom } from 'jotai';
import { inTime } from '../../../core/lifecycle/inTime';
import { createNewestAnswer } from '../../../core/lifecycle/newest';
import { appStore } from '../../../core/state/appStore';
import type { IdTicketContract } from '../id-tickets/idTicketContract';
import { readContractsFromDatabase, writeContractsToDatabase } from '../on-this-phone/contractsTable';
import { findMissing, SECOND_LOOK } from './heldTickets';

const NONE: IdTicketContract[] = [];

/** The signed-in traveller's ID tickets. They have a service of their own, for which no other ticket waits. */
export const activeContractsAtom = atom(NONE);

/** A load that runs for longer is taken to hang: others no longer join it. */
const JOINED_FOR = 10_000;

let traveller: string | null = null;
let running: { startedAt: number } | undefined;
const answers = createNewestAnswer();
/** Whether the service has told how things stand, so that the phone's copy is out of date. */
let isUpToDate = false;
/** What the phone kept of them. */
let remembered = Promise.resolve(NONE);

/** What is shown stays until there is an answer, and when there is none. */
export async function loadActiveContracts(isForced: boolean): Promise<void> {
  const userId = traveller;
  const isJoined = running && Date.now() - running.startedAt < JOINED_FOR;
  if (!userId || (isJoined && !isForced)) return;
  const own = { startedAt: Date.now() };
  running = own;
  const isNewestAnswer = answers.begin();
  try {
    // With the code for tokens, which nobody needs before.
    const { contracts: answer, unread } = await (await import('../id-tickets/contractsApi')).loadHeldContracts();
    const known = isUpToDate ? undefined : await inTime(remembered);
    if (traveller !== userId || !isNewestAnswer()) return;
    const missing = findMissing(known ?? appStore.get(activeContractsAtom), answer, own.startedAt, unread);
    if (missing.some(({ id }) => !unread.includes(id)))
      setTimeout(() => traveller === userId && loadActiveContracts(true), SECOND_LOOK);
    const contracts = [...missing, ...answer];
    isUpToDate = true;
    if (contracts.length > 0 || appStore.get(activeContractsAtom).length > 0) {
      appStore.set(activeContractsAtom, contracts);
    }
    writeContractsToDatabase(contracts, userId).catch(() => {});
  } catch {
    // Told by those who failed.
  } finally {
    if (running === own) running = undefined;
  }
}

/** Shows what the phone remembers of the traveller who has come, until the service answers. */
export async function changeTravellerOfContracts(userId: string | null): Promise<void> {
  traveller = userId;
  running = undefined;
  isUpToDate = false;
  appStore.set(activeContractsAtom, NONE);
  if (!userId) return;
  // The database takes its readers in turn, and most travellers wait for their trips.
  remembered = Promise.resolve().then(() => readContractsFromDatabase(userId).catch(() => NONE));
  const stored = await remembered;
  if (traveller === userId && !isUpToDate && stored.length > 0) appStore.set(activeContractsAtom, stored);
}
