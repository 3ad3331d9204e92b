import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { decodeAndLogErrors } from '../../../core/http/typedFetch';
import { LogSource } from '../../../core/logging/LogSource';
import { type IdTicketContract, IdTicketContractDecoder } from './idTicketContract';
import { getAbtToken } from './phoneToken';
import { getSigned } from './remoteTokens';

/** One unreadable contract costs nobody the others. */
const AppContractResponseDecoder = JsonDecoder.object(
  { contracts: lenientArray(IdTicketContractDecoder, 'IdTicketContractsDecoder', LogSource.ID_TICKET) },
  'AppContractResponseDecoder',
);

/** Rejects when nobody can tell: that isn't the same as having none. */
async function loadContracts(path: string): Promise<IdTicketContract[]> {
  const token = await getAbtToken();
  if (!token) throw new Error('There is no token to ask with');
  const json = await getSigned(path, 'getFareContracts', token);
  return decodeAndLogErrors(json, AppContractResponseDecoder).contracts;
}

const noneOnFailure = (path: string) => () => loadContracts(path).catch((): IdTicketContract[] => []);

export const requestActiveContracts = () => loadContracts('/contracts');

export const fetchActiveContracts = noneOnFailure('/contracts');
export const fetchCancelledContracts = noneOnFailure('/contracts/cancelled');
export const fetchCompletedContracts = noneOnFailure('/contracts/completed');
export const fetchRenewableContracts = noneOnFailure('/contracts/renewable');
