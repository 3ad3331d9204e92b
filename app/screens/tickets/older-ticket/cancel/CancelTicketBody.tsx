import { colors } from '../../../../components/colors';
import { Page } from '../../../../components/layout/Page';
import { Separator } from '../../../../components/layout/Separator';
import { getAmountFromOereWithCurrency } from '../../../../core/formatting/money';
import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { Link } from '../../../../design-system/Link';
import { Picture } from '../../../../design-system/Picture';
import { StaticAlert } from '../../../../design-system/StaticAlert';
import { Text, type TextProps } from '../../../../design-system/Text';
import { images } from '../../../../images';
import type { TicketRefundOptions } from '../../../../travel/trips/api/olderTicketApi';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { refundTexts } from '../../../compensation/refundTexts';
import { getRefundConditionsAddress } from '../olderTicketAddresses';
import { TicketValidityArea } from '../TicketValidityArea';
import { cancelTicketTexts as text } from './cancelTicketTexts';

interface CancelTicketBodyProps {
  ticket: Ticket;
  refundOptions: TicketRefundOptions;
  isRefunding: boolean;
  /** Whether the refund is now lower than the amount shown before. */
  hasSunk: boolean;
  handleTicketRefund: () => void;
}

/** The refund for an older ticket, as given by the backend, and the button to cancel it. */
export const CancelTicketBody = ({
  ticket,
  refundOptions,
  isRefunding,
  hasSunk,
  handleTicketRefund,
}: CancelTicketBodyProps) => {
  const { fee, ticketPrice, refundAmount, explanation } = refundOptions;
  const { isBusTicket, receipt } = ticket;
  const navigation = useNavigation();
  const showConditions = () =>
    navigation.navigate(TicketsStackRoute.TICKET_REFUND_CONDITIONS, {
      title: text('ticket_link_refund_conditions'),
      url: getRefundConditionsAddress(),
    });
  const feeText = getAmountFromOereWithCurrency(isBusTicket ? 0 : fee);
  const color = fee > 0 ? 'brightRed' : 'darkGrey';
  return (
    <Page backgroundColor="cloudy" gap={3}>
      <Box backgroundColor="white" padding={3} gap={2}>
        <TicketValidityArea ticket={ticket} />
        <Row
          label={receipt?.mainProductDescription || text('cancellation_default_ticket')}
          amount={getAmountFromOereWithCurrency(ticketPrice)}
        />
        <Row
          label={text(isBusTicket ? 'cancellation_insurance' : 'cancel_ticket_accounting_fee')}
          amount={fee > 0 ? `– ${feeText}` : feeText}
          color={color}
        />
        <Separator />
        <Row
          label={text('cancel_ticket_accounting_sum')}
          amount={getAmountFromOereWithCurrency(refundAmount)}
          variant="lg"
          fontWeight="bold"
        />
      </Box>
      <Box paddingHorizontal={3} paddingBottom={4} gap={3}>
        {ticketPrice > 0 && explanation ? (
          <Box flexDirection="row" gap={1} padding={2} style={{ backgroundColor: colors.lightBlue40 }}>
            <Picture source={images.infoIconGrey} style={{ width: 20, height: 20 }} />
            <Text variant="sm" flex={1}>
              {explanation}
            </Text>
          </Box>
        ) : null}
        {isBusTicket ? null : (
          <Link variant="primary" size="sm" onPress={showConditions}>
            {text('ticket_link_refund_conditions')}
          </Link>
        )}
        {hasSunk ? (
          <StaticAlert variant="warning" accessibilityLiveRegion="polite">
            {refundTexts('refund_has_sunk')}
          </StaticAlert>
        ) : null}
        <Button variant="primary" size="lg" isLoading={isRefunding} onPress={handleTicketRefund}>
          {text('cancel_ticket_button')}
        </Button>
      </Box>
    </Page>
  );
};

interface RowProps extends Pick<TextProps, 'variant' | 'fontWeight' | 'color'> {
  label: string;
  amount: string;
}

/** Screen readers read an `accessible` row as one sentence. */
const Row = ({ label, amount, variant = 'md', ...style }: RowProps) => (
  <Box flexDirection="row" justifyContent="space-between" gap={2} accessible>
    <Text variant={variant} flexShrink={1} {...style}>
      {label}
    </Text>
    <Text variant={variant} flexShrink={0} {...style}>
      {amount}
    </Text>
  </Box>
);
