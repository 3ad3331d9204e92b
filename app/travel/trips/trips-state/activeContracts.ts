import type { IdTicketContract } from '../id-tickets/idTicketContract';
import {
  leaveOutOfStoredContracts,
  readContractsFromDatabase,
  writeContractsToDatabase,
} from '../on-this-phone/contractsTable';
import { addMissing } from './addMissing';
import { createHoldings } from './holdings';

/** The signed-in traveller's ID tickets. They have a service of their own, for which no other ticket waits. */
export const activeContracts = createHoldings({
  none: [] as IdTicketContract[],
  // With the code for tokens, which nobody needs before.
  ask: async () => (await import('../id-tickets/contractsApi')).loadHeldContracts(),
  complete: ({ contracts, unread }, known, question) => addMissing(contracts, known, question, unread),
  keep: (contracts, userId) => void writeContractsToDatabase(contracts, userId).catch(() => {}),
  async remember(userId) {
    const contracts = await readContractsFromDatabase(userId);
    return contracts.length > 0 ? contracts : undefined;
  },
  leaveOut: leaveOutOfStoredContracts,
});
