import { useMemo } from 'react';
import { useTheme } from '../../../design-system/OrbelProvider';
import type { Ticket } from '../olderTicket';
import { belongsToOtherDevice, isValid } from '../olderTicketRules';
import { ProgressBar } from './ProgressBar';

interface ProgressBarTicketProps {
  ticket: Ticket;
  isTicketCancelled: boolean;
}

/** How much of an older ticket's validity has passed. */
export function ProgressBarTicket({ ticket, isTicketCancelled }: ProgressBarTicketProps) {
  const { colors } = useTheme();
  const { validFrom, validTo } = ticket;
  const trip = useMemo(() => ({ earliestValidFrom: validFrom, latestValidTo: validTo }), [validFrom, validTo]);
  return (
    <ProgressBar
      trip={trip}
      isTripCancelled={isTicketCancelled}
      isActive={isValid(ticket) && !belongsToOtherDevice(ticket)}
      backgroundColor={colors.seaMist}
    />
  );
}
