import moment from 'moment-timezone';
import { useEffect, useState } from 'react';
import {
  getAuthMigrationVisibilityData,
  setAuthMigrationVisibilityData,
} from '../../../core/auth/authMigrationVisibilityData';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { NO_TICKETS_AND_TRIPS } from '../../../travel/trips/ticketListItem';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';

/** Hours until the question appears again after "later". */
const PAUSE = 24;

async function wasPutOffLately(): Promise<boolean> {
  const { putOffAt } = (await getAuthMigrationVisibilityData()) ?? {};
  const hours = putOffAt ? moment().diff(moment(putOffAt), 'hours', true) : PAUSE;
  return hours >= 0 && hours < PAUSE;
}

/** Whether to ask for a new login now. */
export function useAuthMigrationPrompt() {
  const isEnabled = useFeatureFlag('auth-migration-modal-enabled');
  const isTicketChecked = useFeatureFlag('auth-migration-modal-with-ticket-check-enabled');
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    wasPutOffLately().then((wasPutOff) => setIsDue(!wasPutOff));
  }, []);

  const active = useActiveTrips();
  const { trips, tickets, contracts } = active.state === 'hasValue' ? active.contents : NO_TICKETS_AND_TRIPS;
  // Until the trips have loaded, the traveller may have a ticket.
  const mayHoldTicket = active.tripsState !== 'hasValue' || [...trips, ...tickets, ...contracts].length > 0;
  return {
    // The new login may be another account, so travellers with a ticket are asked later.
    isWanted: isEnabled && isDue && !(isTicketChecked && mayHoldTicket),
    putOff(): void {
      setIsDue(false);
      setAuthMigrationVisibilityData({ putOffAt: moment().toISOString() });
    },
  };
}
