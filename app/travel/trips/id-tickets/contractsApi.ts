import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { decodeAndLogErrors } from '../../../core/http/typedFetch';
import { LogSource } from '../../../core/logging/LogSource';
import { findUndecodedIds } from '../api/findUndecodedIds';
import { type IdTicketContract, IdTicketContractDecoder } from './idTicketContract';
import { getAbtToken } from './phoneToken';
import { getSigned } from './remoteTokens';

/** Contracts that can't be decoded are left out. */
const AppContractResponseDecoder = JsonDecoder.combine(
  JsonDecoder.object(
    { contracts: lenientArray(IdTicketContractDecoder, 'IdTicketContractsDecoder', LogSource.ID_TICKET) },
    'AppContractResponseDecoder',
  ),
  JsonDecoder.succeed.map(({ contracts }: { contracts: ({ id?: unknown } | null)[] }) => ({
    ids: contracts.map((contract) => contract?.id),
  })),
);

/** Rejects on failure, which isn't the same as an empty list. */
async function askForContracts(path: string) {
  const token = await getAbtToken();
  if (!token) throw new Error('There is no token to ask with');
  const json = await getSigned(path, 'getFareContracts', token);
  return decodeAndLogErrors(json, AppContractResponseDecoder);
}

const loadContracts = async (path: string): Promise<IdTicketContract[]> => (await askForContracts(path)).contracts;

const noneOnFailure = (path: string) => () => loadContracts(path).catch((): IdTicketContract[] => []);

/** Also returns the ids of contracts that couldn't be decoded. */
export async function loadHeldContracts() {
  const { contracts, ids } = await askForContracts('/contracts');
  const read = contracts.map(({ id }) => id);
  return { contracts, undecoded: findUndecodedIds(ids, read) };
}

export const fetchActiveContracts = noneOnFailure('/contracts');
export const fetchCancelledContracts = noneOnFailure('/contracts/cancelled');
export const fetchCompletedContracts = noneOnFailure('/contracts/completed');
export const fetchRenewableContracts = noneOnFailure('/contracts/renewable');
