import { Box } from '../../../design-system/Box';
import { ChangeDirectionOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import { TimeRemaining } from '../../../travel/trips/card-parts/TimeRemaining';
import type { TicketValidation } from '../../../travel/trips/trip';

export interface HeaderProps {
  ticketValidation: TicketValidation;
  /** Called when the ticket starts or ends while it is shown. */
  onTicketStateChange: () => void;
}

/** At the end of a header's first line. */
export const CLOSE_BUTTON_SPACE = 36;

export const OperatorAndProduct = ({ operator, productName }: TicketValidation) => (
  <Text variant="sm" color="white" flexShrink={1}>
    {[operator.displayName, productName].filter(Boolean).join(' - ')}
  </Text>
);

export const HeaderTimeRemaining = ({ ticketValidation: { validFrom, validTo }, onTicketStateChange }: HeaderProps) => (
  <TimeRemaining
    validFrom={validFrom}
    validTo={validTo}
    onTicketStateChange={onTicketStateChange}
    size="large"
    color="#FFFFFF"
  />
);

/** The two places of a ticket that is valid in both directions. */
export const BothWays = ({ from, to }: { from: string; to: string }) => (
  <Box
    accessible
    accessibilityRole="header"
    accessibilityLabel={getFromAndToText({ from, to })}
    flexDirection="row"
    flexWrap="wrap"
    alignItems="center"
    gap={1}
  >
    <Text variant="lg" fontWeight="bold" color="white">
      {from}
    </Text>
    <ChangeDirectionOutline24Icon color="white" />
    <Text variant="lg" fontWeight="bold" color="white">
      {to}
    </Text>
  </Box>
);
