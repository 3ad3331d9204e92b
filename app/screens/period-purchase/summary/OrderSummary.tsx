import type { Moment } from 'moment-timezone';
import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import {
  ChangeDirectionOutline24Icon,
  PersonOutline24Icon,
  PositionOnMapOutline24Icon,
  SeatOutline24Icon,
  TicketAddOutline24Icon,
  TimeOutline24Icon,
} from '../../../design-system/icons';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { isValidTransportIconMode, TransportModeIcon } from '../../../travel/legs/TransportModeIcon';
import { getOperatorFullHorizontalLogo } from '../../../travel/operators/getOperatorFullHorizontalLogo';
import {
  SeasonPassengerType,
  type SupplementProduct,
  SupplementType,
} from '../../../travel/period-products/seasonTicketProducts';
import { seasonTicketPurchaseTexts as text } from '../seasonTicketPurchaseTexts';
import { useDatetimeText } from './getDatetimeText';
import { Row } from './Row';

interface OrderSummaryProps {
  productDescription: string;
  passengerDescription: string;
  /** Decides which logo is shown. */
  operatorId: string;
  departureDate: Moment;
  from: string;
  to: string;
  supplementProducts?: SupplementProduct[] | undefined;
  operatorName?: string | undefined;
  infoMessage?: string | undefined;
  operatorModes?: string[] | undefined;
  passengerType?: string | undefined;
}

/** Combined tickets of several operators have a name but no logo. */
export const isCombinationOperator = (operatorId: string): boolean =>
  operatorId === 'TAVO_SJ_INNLANDET' || operatorId === 'TAVO_VKT';

const isSeat = ({ supplementType }: SupplementProduct) => supplementType === SupplementType.SEAT_RESERVATION;

export function OrderSummary({
  productDescription,
  passengerDescription,
  operatorId,
  departureDate,
  from,
  to,
  supplementProducts = [],
  operatorName,
  infoMessage,
  operatorModes = [],
  passengerType,
}: OrderSummaryProps) {
  const growth = useTextGrowth();
  const start = useDatetimeText(departureDate);
  const isEmployee = passengerType === SeasonPassengerType.EMPLOYEE_DISCOUNT;
  const modes = operatorModes.length > 0 ? getIconsModes(operatorModes) : null;
  return (
    <StaticCard colorScheme="white" padding={3}>
      <Box marginBottom={2}>
        {isCombinationOperator(operatorId) ? (
          <Text variant="sm">{operatorName}</Text>
        ) : (
          getOperatorFullHorizontalLogo(operatorId, 1.1 * growth)
        )}
      </Box>
      <Text
        variant="md"
        fontWeight="bold"
        marginBottom={1.5}
        accessibilityLabel={operatorName ? `${productDescription} ${text('with')} ${operatorName}` : productDescription}
      >
        {productDescription}
      </Text>
      <Row accessible accessibilityLabel={`${text('valid_from')} ${start}`}>
        <TimeOutline24Icon />
        <SummaryText>{start}</SummaryText>
      </Row>
      <Row>
        <PersonOutline24Icon />
        <SummaryText>{passengerDescription}</SummaryText>
      </Row>
      <Row accessible accessibilityLabel={from === to ? from : text('between')(from, to)}>
        <PositionOnMapOutline24Icon />
        <Box flex={1} flexDirection="row" flexWrap="wrap" alignItems="center" gap={0.5}>
          <Text variant="sm">{from}</Text>
          {from === to ? null : (
            <>
              <ChangeDirectionOutline24Icon />
              <Text variant="sm">{to}</Text>
            </>
          )}
        </Box>
      </Row>
      {infoMessage ? (
        <Row paddingLeft={4}>
          {isEmployee ? modes : null}
          <SummaryText>{infoMessage}</SummaryText>
        </Row>
      ) : null}
      {infoMessage && supplementProducts.length === 0 && !isEmployee && modes ? (
        <Row paddingLeft={4}>{modes}</Row>
      ) : null}
      {[...supplementProducts.filter(isSeat), ...supplementProducts.filter((one) => !isSeat(one))].map((supplement) => (
        <Row
          key={supplement.id}
          accessible
          accessibilityLabel={`${text('supplementary_product')}: ${supplement.description}`}
        >
          {isSeat(supplement) ? <SeatOutline24Icon /> : <TicketAddOutline24Icon />}
          <SummaryText>{supplement.description}</SummaryText>
        </Row>
      ))}
    </StaticCard>
  );
}

const SummaryText = ({ children }: { children: string }) => (
  <Text variant="sm" flex={1}>
    {children}
  </Text>
);

export const getIconsModes = (modes: string[]): ReactElement => (
  <Box flexDirection="row">
    {modes.filter(isValidTransportIconMode).map((mode) => (
      <TransportModeIcon key={mode} mode={mode} variant="outline" />
    ))}
  </Box>
);
