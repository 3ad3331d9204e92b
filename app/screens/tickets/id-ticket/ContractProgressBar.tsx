import moment from 'moment-timezone';
import { useMemo } from 'react';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { ProgressBar } from '../../../travel/trips/card-parts/ProgressBar';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';

interface ContractProgressBarProps {
  contract: IdTicketContract;
  isCancelled?: boolean;
  backgroundColor?: string;
  color?: string;
}

/** Shows how much of an ID ticket's validity has passed. */
export function ContractProgressBar({ contract, isCancelled = false, ...colours }: ContractProgressBarProps) {
  const { startDateTime, endDateTime, state } = contract;
  const validity = useMemo(
    () => ({ earliestValidFrom: startDateTime, latestValidTo: endDateTime }),
    [startDateTime, endDateTime],
  );
  useRerenderEvery(60_000);
  const hasBegun = !moment(startDateTime).isAfter(moment());
  return (
    <ProgressBar
      trip={validity}
      isTripCancelled={isCancelled}
      isActive={hasBegun && state !== 'EXPIRED'}
      {...colours}
    />
  );
}
