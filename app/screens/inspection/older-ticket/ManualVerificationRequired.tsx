import { View } from 'react-native';
import { colors } from '../../../components/colors';
import { Text } from '../../../design-system/Text';
import { getTicketTypeDescription } from '../../../travel/trips/getTicketTypeDescription';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isPeriodTicket, isZoneExtensionTicket } from '../../../travel/trips/olderTicketRules';
import { olderInspectionTexts as text } from './olderInspectionTexts';

/** Other documents that the inspector has to see. */
export function ManualVerificationRequired({ ticket }: { ticket: Ticket }) {
  const { identification, isAgeIdRequired, isEmployeeTicket, periodTicketName, operatorDisplayName } = ticket;
  const isIdRequired = identification?.idRequired ?? true;
  if (!isIdRequired && !isZoneExtensionTicket(ticket)) return null;
  const name = isPeriodTicket(ticket) ? periodTicketName : undefined;
  const idText = isAgeIdRequired ? 'ticket_inspection_id_may_be_required' : 'ticket_inspection_id_required';
  return (
    <View style={{ backgroundColor: colors.yellow80, alignItems: 'center', paddingVertical: 4, paddingHorizontal: 18 }}>
      {isEmployeeTicket ? (
        <Text variant="md" fontWeight="bold" textAlign="center">
          {name || `${operatorDisplayName} ${getTicketTypeDescription(ticket)}`}
        </Text>
      ) : null}
      <Text variant="md" textAlign="center">
        {text(isIdRequired ? idText : 'ticket_inspection_normal_ticket_required')}
      </Text>
    </View>
  );
}
