import type { Moment } from 'moment-timezone';
import type { ReactElement, ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { useTextGrowth } from '../../design-system/base/useTextGrowth';
import {
  ChangeDirectionOutline24Icon,
  PersonOutline24Icon,
  PositionOnMapOutline24Icon,
  SeatOutline24Icon,
  TicketAddOutline24Icon,
  TimeOutline24Icon,
} from '../../design-system/icons';
import { StaticCard } from '../../design-system/StaticCard';
import { Text } from '../../design-system/Text';
import { getOperatorFullHorizontalLogo } from '../../travel/operators/getOperatorFullHorizontalLogo';
import type { Product } from '../../travel/orders/orderedProduct';
import { SupplementType } from '../../travel/period-products/seasonTicketProducts';
import { useDatetimeText } from '../period-purchase/summary/getDatetimeText';
import { DatePickerButton } from './DatePickerButton';
import { repeatPurchaseTexts as text } from './repeatPurchaseTexts';

interface RepeatPurchaseSummaryProps {
  productDescription: string;
  passengerDescription: string;
  operatorId: string | undefined;
  operatorName: string | undefined;
  /** When the ticket becomes valid. */
  departureDate: Moment;
  zoneData: Product['zoneData'];
  supplementProducts?: Product['supplementProducts'];
  /** Left out if the start can't be changed. */
  onDatetimeChanged?: (time: Moment) => void;
  originForTracking?: string;
  /** Shown next to the passenger. */
  passengerButton?: ReactNode;
}

const Row = ({ icon, children }: { icon: ReactElement; children: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" gap={1.5}>
    {icon}
    {children}
  </Box>
);

export function RepeatPurchaseSummary({
  productDescription,
  passengerDescription,
  operatorId,
  operatorName,
  departureDate,
  zoneData,
  supplementProducts = [],
  onDatetimeChanged,
  originForTracking = 'repeat-purchase-season-ticket',
  passengerButton,
}: RepeatPurchaseSummaryProps) {
  const growth = useTextGrowth();
  const start = useDatetimeText(departureDate);
  const isSeat = ({ supplementType }: { supplementType: string }) => supplementType === SupplementType.SEAT_RESERVATION;
  const supplements = [...supplementProducts.filter(isSeat), ...supplementProducts.filter((one) => !isSeat(one))];
  return (
    <StaticCard colorScheme="white" padding={3}>
      <Box gap={2}>
        {getOperatorFullHorizontalLogo(operatorId, 1.1 * growth)}
        <Text
          variant="md"
          fontWeight="bold"
          accessibilityLabel={[productDescription, operatorName && `${text('with')} ${operatorName}`]
            .filter(Boolean)
            .join(' ')}
        >
          {productDescription}
        </Text>
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={1}>
          <Row icon={<TimeOutline24Icon />}>
            <Text variant="sm" flexShrink={1} accessibilityLabel={`${text('valid_from')} ${start}`}>
              {start}
            </Text>
          </Row>
          {onDatetimeChanged ? (
            <DatePickerButton
              selectedTime={departureDate}
              onDatetimeChanged={onDatetimeChanged}
              originForTracking={originForTracking}
            />
          ) : null}
        </Box>
        <Row icon={<PositionOnMapOutline24Icon />}>
          <Zones zoneData={zoneData} />
        </Row>
        {passengerDescription || passengerButton ? (
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={1}>
            <Row icon={<PersonOutline24Icon />}>
              <Text variant="sm" flexShrink={1}>
                {passengerDescription}
              </Text>
            </Row>
            {passengerButton}
          </Box>
        ) : null}
        {supplements.map((supplement, index) => (
          <Row
            // biome-ignore lint/suspicious/noArrayIndexKey: an order has no two lists of them
            key={index}
            icon={isSeat(supplement) ? <SeatOutline24Icon /> : <TicketAddOutline24Icon />}
          >
            <Text
              variant="sm"
              flexShrink={1}
              accessibilityLabel={`${text('supplementary_product')}: ${supplement.description}`}
            >
              {supplement.description}
            </Text>
          </Row>
        ))}
      </Box>
    </StaticCard>
  );
}

function Zones({ zoneData: { from, to, description } = {} }: Pick<RepeatPurchaseSummaryProps, 'zoneData'>) {
  if (!from || !to || from === to) {
    return (
      <Text variant="sm" flexShrink={1}>
        {description || from}
      </Text>
    );
  }
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={1} flexShrink={1}>
      <Text variant="sm">{from}</Text>
      <ChangeDirectionOutline24Icon />
      <Text variant="sm">{to}</Text>
    </Box>
  );
}
