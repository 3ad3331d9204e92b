import { useState } from 'react';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { type RefusalKind, renewPeriodTicketAction } from '../../../../travel/trips/renewal/renewPeriodTicketAction';

export function useRenewPeriodTicket(
  ticket: Ticket,
  setRefusalMessage: (message: string) => void,
  setRefusalKind: (kind: RefusalKind) => void,
) {
  const navigation = useNavigation();
  const [isCreatingRenewPeriodTicketOrder, setIsBusy] = useState(false);
  const renewPeriodTicket = () =>
    renewPeriodTicketAction(ticket, setIsBusy, navigation, setRefusalMessage, setRefusalKind);
  return { renewPeriodTicket, isCreatingRenewPeriodTicketOrder };
}
