import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import { Operators } from '../../../travel/trips/ticketEnumerations';
import type { TicketValidation } from '../../../travel/trips/trip';
import { combineZones, isZoneJourney, lowercaseZoneInfo } from '../../../travel/trips/validationJourney';
import { BothWays, type HeaderProps, HeaderTimeRemaining, OperatorAndProduct } from './headerParts';

export const ZoneTicketHeader = (props: HeaderProps) => (
  <Box gap={1}>
    <ZoneTitle {...props.ticketValidation} />
    <OperatorAndProduct {...props.ticketValidation} />
    <HeaderTimeRemaining {...props} />
  </Box>
);

function ZoneTitle({ journey, operator }: TicketValidation) {
  const { from, to } = journey ?? {};
  if (!journey || !from || !to) return null;
  const isSameZone = from === to;
  const zones = isZoneJourney(journey) ? combineZones(journey.zones) : '';
  if (operator.id === Operators.VOVAV) return <Title>{isSameZone ? from : `${from}, ${to}`}</Title>;
  if (zones) return <Title>{myTripsTexts('valid_for')(lowercaseZoneInfo(zones))}</Title>;
  return isSameZone ? <Title>{from}</Title> : <BothWays from={from} to={to} />;
}

const Title = ({ children }: { children: string }) => (
  <Text variant="lg" fontWeight="bold" color="white" accessibilityRole="header">
    {children}
  </Text>
);
