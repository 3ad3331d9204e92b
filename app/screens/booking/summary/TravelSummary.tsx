import type { ReactElement } from 'react';
import { GreyLine } from '../../../components/layout/GreyLine';
import { Box } from '../../../design-system/Box';
import { CalendarOutline24Icon, ProfileOutline24Icon, TimeOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { travelSummaryTexts } from './travelSummaryTexts';

interface TravelSummaryProps {
  fromAndTo: string;
  date: string;
  time: string;
  duration: string;
  passengers: string;
  numberOfTransfers?: string | undefined;
}

export const TravelSummary = ({
  fromAndTo,
  date,
  time,
  duration,
  passengers,
  numberOfTransfers,
}: TravelSummaryProps) => (
  <Box gap={1}>
    <Text variant="md" fontWeight="bold">
      {fromAndTo}
    </Text>
    <Row icon={<CalendarOutline24Icon />} left={date} right={duration} />
    <Row icon={<TimeOutline24Icon />} left={time} right={numberOfTransfers} />
    <Row icon={<ProfileOutline24Icon />} left={passengers} />
  </Box>
);

const Row = ({ icon, left, right }: { icon: ReactElement; left: string; right?: string | undefined }) => (
  <Box flexDirection="row" alignItems="center" gap={1}>
    {icon}
    <Text variant="sm" flex={1}>
      {left}
    </Text>
    {right ? <Text variant="sm">{right}</Text> : null}
  </Box>
);

export const JourneyPrice = ({ price, isOutboundJourney }: { price: string; isOutboundJourney: boolean }) => (
  <PriceRow label={travelSummaryTexts(isOutboundJourney ? 'sum_outbound' : 'sum_return')} price={price} variant="sm" />
);

export const TotalPrice = ({ price = '–' }: { price?: string | undefined }) => (
  <PriceRow label={travelSummaryTexts('total')} price={price} variant="md" />
);

const PriceRow = ({ label, price, variant }: { label: string; price: string; variant: 'sm' | 'md' }) => (
  <Box gap={2}>
    <GreyLine />
    <Box accessible accessibilityRole="summary" flexDirection="row" justifyContent="space-between" gap={2}>
      <Text variant={variant} flexShrink={1} fontWeight="bold">
        {label}
      </Text>
      <Text variant={variant} fontWeight="bold">
        {price}
      </Text>
    </Box>
  </Box>
);
