import { lenientArray } from '../../../core/decoding/recovery';
import { LogSource } from '../../../core/logging/LogSource';
import { type IdTicketContract, IdTicketContractDecoder } from '../id-tickets/idTicketContract';
import { createResponseTable } from './createResponseTable';

const table = createResponseTable<IdTicketContract>(
  'contracts',
  lenientArray(IdTicketContractDecoder, 'StoredContractsDecoder', LogSource.ID_TICKET),
);

export const emptyContractsDatabase = table.empty;
export const writeContractsToDatabase = table.write;
export const leaveOutOfStoredContracts = table.leaveOut;
export const readContractsFromDatabase = async (userId: string): Promise<IdTicketContract[]> =>
  (await table.read(userId)).list;
