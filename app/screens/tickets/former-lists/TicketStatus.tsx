/*
 * Draws a thin strip whose colour tells whether an older ticket is cancelled, valid or neither.
 */
import { View } from 'react-native';
import { colors } from '../../../components/colors';
import { SIZES } from '../../../components/SIZES';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isCancelled, isValid } from '../../../travel/trips/olderTicketRules';

/**
 * Cancellation is checked first, so a cancelled ticket gets red even if its period is still
 * running. Swapping the checks could turn it green.
 */
function getColor(ticket: Ticket): string {
  if (isCancelled(ticket)) return colors.errorRed;
  return isValid(ticket) ? colors.lightGreen : colors.blueGrey80;
}

/** The status strip along the top of a card. */
export const TicketStatus = ({ ticket }: { ticket: Ticket }) => (
  <View
    style={{
      height: 6,
      backgroundColor: getColor(ticket),
      borderTopLeftRadius: SIZES.MD,
      borderTopRightRadius: SIZES.MD,
    }}
  />
);
