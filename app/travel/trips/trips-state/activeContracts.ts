import type { IdTicketContract } from '../id-tickets/idTicketContract';
import {
  leaveOutOfStoredContracts,
  readContractsFromDatabase,
  writeContractsToDatabase,
} from '../on-this-phone/contractsTable';
import { createTicketStore } from './createTicketStore';
import { keepMissingTickets } from './keepMissingTickets';

/** The signed-in traveller's ID tickets. They are loaded apart from the other tickets, which don't wait for them. */
export const activeContracts = createTicketStore({
  none: [] as IdTicketContract[],
  // Loads the code for tokens only now, as most travellers never need it.
  ask: async () => (await import('../id-tickets/contractsApi')).loadHeldContracts(),
  complete: ({ contracts, undecoded }, known, request) => keepMissingTickets(contracts, known, request, undecoded),
  keep: (contracts, userId) => void writeContractsToDatabase(contracts, userId).catch(() => {}),
  async remember(userId) {
    const contracts = await readContractsFromDatabase(userId);
    return contracts.length > 0 ? contracts : undefined;
  },
  leaveOut: leaveOutOfStoredContracts,
});
