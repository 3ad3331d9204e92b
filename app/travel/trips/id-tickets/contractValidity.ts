import moment from 'moment-timezone';
import { isExpired } from '../tripTimes';
import type { IdTicketContract } from './idTicketContract';

type Validity = Pick<IdTicketContract, 'endDateTime' | 'startDateTime' | 'state'>;

export const isContractExpired = ({ endDateTime }: Pick<Validity, 'endDateTime'>): boolean =>
  isExpired(moment(endDateTime));

/** Whether the contract is valid now or later. The others are listed as completed. */
export const isContractActive = (contract: Validity): boolean =>
  contract.state !== 'EXPIRED' && !isContractExpired(contract);
