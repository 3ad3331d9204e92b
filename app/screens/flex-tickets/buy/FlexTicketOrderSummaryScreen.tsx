import { FlexTicketStackRoute } from '../../../core/navigation/routes/FlexTicketStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import {
  ChangeDirectionOutline24Icon,
  PersonOutline24Icon,
  PositionOnMapOutline24Icon,
  TimeOutline24Icon,
} from '../../../design-system/icons';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { getOperatorFullHorizontalLogo } from '../../../travel/operators/getOperatorFullHorizontalLogo';
import { useDatetimeText } from '../../period-purchase/summary/getDatetimeText';
import { Row } from '../../period-purchase/summary/Row';
import { SummaryWithLogin } from '../../season-tickets/SummaryWithLogin';
import type { FlexTicketOrderParams } from './FlexTicketOrderParams';
import { flexTicketTexts as text } from './flexTicketTexts';

export function FlexTicketOrderSummaryScreen() {
  const navigation = useNavigation();
  const params = useRouteParams<FlexTicketOrderParams>();
  if (!params.selectedProduct) return null;
  return (
    <SummaryWithLogin
      kind="flex"
      selectedProduct={params.selectedProduct}
      onContinue={() => navigation.navigate(FlexTicketStackRoute.CONTACT_INFO_SCREEN, params)}
    >
      <FlexTicketSummary {...(params as FlexTicketOrderParams)} />
    </SummaryWithLogin>
  );
}

function FlexTicketSummary({ selectedProduct, startDate, fromName, toName }: FlexTicketOrderParams) {
  const { description, operator, passengerTypeName } = selectedProduct;
  const growth = useTextGrowth();
  const start = useDatetimeText(startDate);
  return (
    <StaticCard colorScheme="white" padding={3}>
      <Box marginBottom={2}>
        {getOperatorFullHorizontalLogo(operator.id, 0.8 * growth) ?? <Text variant="sm">{operator.name}</Text>}
      </Box>
      <Text variant="md" fontWeight="bold" marginBottom={1.5}>
        {`${description} ${text('for_train')}`}
      </Text>
      <Row accessible accessibilityLabel={`${text('valid_from')} ${start}. ${text('valid_for_6_months')}`}>
        <TimeOutline24Icon />
        <Box flex={1}>
          <Text variant="sm">{start}</Text>
          <Text variant="sm">{text('valid_for_6_months')}</Text>
        </Box>
      </Row>
      <Row>
        <PersonOutline24Icon />
        <Text variant="sm" flex={1}>
          {passengerTypeName}
        </Text>
      </Row>
      {fromName && toName ? (
        <Row accessible accessibilityLabel={text('between')(fromName, toName)}>
          <PositionOnMapOutline24Icon />
          <Box flex={1} flexDirection="row" flexWrap="wrap" alignItems="center" gap={0.5}>
            <Text variant="sm">{fromName}</Text>
            <ChangeDirectionOutline24Icon />
            <Text variant="sm">{toName}</Text>
          </Box>
        </Row>
      ) : null}
    </StaticCard>
  );
}
