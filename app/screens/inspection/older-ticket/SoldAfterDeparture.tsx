import moment from 'moment-timezone';
import { colors } from '../../../components/colors';
import { Text } from '../../../design-system/Text';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { olderInspectionTexts as text } from './olderInspectionTexts';

/** How long after departure the ticket was bought, for staff on board. */
export function SoldAfterDeparture({ ticket: { soldAfterDeparture, legs, receipt } }: { ticket: Ticket }) {
  const departure = legs?.[0]?.departureTime;
  if (!soldAfterDeparture || !departure || !receipt?.purchaseDate) return null;
  const minutes = moment(receipt.purchaseDate).diff(moment(departure), 'minutes');
  return (
    <Text
      variant="md"
      color="dimGrey"
      style={{
        backgroundColor: colors.lightGreen20,
        marginHorizontal: -18,
        marginBottom: 12,
        padding: 4,
        paddingLeft: 18,
      }}
    >
      {text('purchased')}
      <Text variant="md" color="darkGrey">
        {minutes === 0 ? ' ' : ` ${minutes}m `}
      </Text>
      {text('purchased_after')}
    </Text>
  );
}
