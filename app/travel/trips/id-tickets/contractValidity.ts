import moment from 'moment-timezone';
import { isExpired } from '../tripTimes';
import type { IdTicketContract } from './idTicketContract';

type Validity = Pick<IdTicketContract, 'endDateTime' | 'startDateTime' | 'state'>;

export const isContractExpired = ({ endDateTime }: Pick<Validity, 'endDateTime'>): boolean =>
  isExpired(moment(endDateTime));

/** It holds now or will: what has ended belongs among the completed ones. */
export const isContractActive = (contract: Validity): boolean =>
  contract.state !== 'EXPIRED' && !isContractExpired(contract);
