import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../../components/colors';
import { Text } from '../../../design-system/Text';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isCancelled, isValid } from '../../../travel/trips/olderTicketRules';
import { activeTicketAnimation, TicketAnimationView } from '../ticketAnimations';

/** The stripes of newer tickets, on a green dark enough for white text. */
const animation = { ...activeTicketAnimation, ground: colors.actionGreen, stripe: colors.darkGreen };

/** The passenger, on moving green stripes while the ticket is valid, otherwise on grey. */
export function ValidationDataStatus({ ticket }: { ticket: Ticket }) {
  const { bottom } = useSafeAreaInsets();
  const employee = ticket.isEmployeeTicket ? ticket.identification?.name : undefined;
  return (
    <View style={{ backgroundColor: colors.blueGrey80, padding: 18, paddingBottom: 18 + bottom, overflow: 'hidden' }}>
      {isValid(ticket) && !isCancelled(ticket) ? <TicketAnimationView animation={animation} /> : null}
      <Text variant="xl-display" fontWeight="bold" textAlign="center" color={employee ? 'blonde' : 'white'}>
        {employee || ticket.passengerCategoryDescription}
      </Text>
    </View>
  );
}
