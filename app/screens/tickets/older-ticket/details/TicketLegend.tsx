import { DashedLine } from '../../../../components/layout/DashedLine';
import { capitalize } from '../../../../core/texts/textCase';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { OperatorLogo } from '../../../../travel/operators/OperatorLogo';
import { getTicketTypeDescription } from '../../../../travel/trips/getTicketTypeDescription';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { belongsToOtherDevice } from '../../../../travel/trips/olderTicketRules';
import { RoundInspectionButton } from '../inspection-button/RoundInspectionButton';

interface TicketLegendProps {
  ticket: Ticket;
  shouldDisplayInspectionButton: boolean;
  onInspectionClicked: (ticket: Ticket) => void;
}

/** The ticket's operator and passenger, and the button for inspection. */
export const TicketLegend = ({ ticket, shouldDisplayInspectionButton, onInspectionClicked }: TicketLegendProps) => (
  <Box gap={2}>
    <Box flexDirection="row" gap={2}>
      <Box flex={2} gap={0.5}>
        <OperatorLogo operatorName={ticket.operator} isBusTicket={ticket.isBusTicket} />
        <Text variant="md">
          {`${ticket.operatorDisplayName} ${getTicketTypeDescription(ticket).toLowerCase()}`.trim()}
        </Text>
        <Text variant="md" fontWeight="bold">
          {capitalize(ticket.passengerCategoryDescription)}
        </Text>
      </Box>
      {shouldDisplayInspectionButton || (ticket.isBusTicket && !belongsToOtherDevice(ticket)) ? (
        <RoundInspectionButton ticket={ticket} onClick={onInspectionClicked} />
      ) : null}
    </Box>
    <DashedLine />
  </Box>
);
