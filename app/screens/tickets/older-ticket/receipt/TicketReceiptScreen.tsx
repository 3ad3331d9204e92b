import moment from 'moment-timezone';
import { NavigationButton } from '../../../../components/buttons/NavigationButton';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { GreyLine } from '../../../../components/layout/GreyLine';
import { NothingToShow } from '../../../../components/layout/NothingToShow';
import { Page } from '../../../../components/layout/Page';
import {
  customerServicePhone,
  customerServicePhoneLinkFromAbroad,
} from '../../../../core/formatting/customerServicePhone';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { splitStringByN } from '../../../../core/texts/splitStringByN';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { Text } from '../../../../design-system/Text';
import { TextLink } from '../../../../design-system/TextLink';
import { OperatorLogo } from '../../../../travel/operators/OperatorLogo';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { SendReceiptPanel } from '../../receipt/panel/SendReceiptPanel';
import { getRefundConditionsAddress } from '../olderTicketAddresses';
import { olderReceiptTexts as text } from './olderReceiptTexts';
import { ReceiptAccounting } from './ReceiptAccounting';

export function TicketReceiptScreen() {
  const { ticket } = useRouteParams<{ ticket: Ticket }>();
  return ticket ? <Receipt ticket={ticket} /> : <NothingToShow />;
}

function Receipt({ ticket }: { ticket: Ticket }) {
  const navigation = useNavigation();
  const mail = useDisclosure();
  const { orderId, receipt } = ticket;
  const title = text('ticket_link_refund_conditions');
  const showConditions = () =>
    navigation.navigate(TicketsStackRoute.TICKET_REFUND_CONDITIONS, { title, url: getRefundConditionsAddress() });
  return (
    <Page backgroundColor="cloudy" gap={2}>
      <Box padding={3} paddingBottom={0} alignItems="flex-start">
        <Button variant="secondary" size="sm" onPress={mail.onOpen}>
          {text('send_receipt_title')}
        </Button>
      </Box>
      <GreyLine />
      <Box flexDirection="row" alignItems="center" paddingHorizontal={3}>
        <OperatorLogo
          operatorName={ticket.operator}
          isBusTicket={ticket.isBusTicket}
          style={{ width: 34, height: 34, marginRight: 8 }}
        />
        <Text variant="md" flexShrink={1}>
          {text('ticket_receipt')}
        </Text>
      </Box>
      <GreyLine />
      <Box paddingHorizontal={3} gap={1}>
        <Fact name={text('ticket_receipt_booking_number')}>{splitStringByN(orderId, 3)}</Fact>
        {receipt?.purchaseDate ? (
          <Fact name={text('ticket_receipt_purchase_date')}>
            {getFormattedDate(moment(receipt.purchaseDate), DateFormat.DateTimeShortMonth)}
          </Fact>
        ) : null}
      </Box>
      <ReceiptAccounting ticket={ticket} />
      <Payer ticket={ticket} />
      <Box paddingHorizontal={3} gap={2}>
        {receipt?.isCivTicket ? <Text variant="sm">{text('ticket_receipt_civ_rights')}</Text> : null}
        <Text variant="sm">
          {`${text('ticket_receipt_information_text_pre_phone')} `}
          <TextLink variant="primary" size="sm" isExternal={false} href={customerServicePhoneLinkFromAbroad}>
            {customerServicePhone}
          </TextLink>
        </Text>
      </Box>
      <NavigationButton text={title} action={showConditions} addBottomSeparator />
      <SendReceiptPanel orderId={orderId} modalVisible={mail.isOpen} closeModal={mail.onClose} />
    </Page>
  );
}

const Fact = ({ name, children }: { name: string; children: string }) => (
  <Text variant="md" selectable>
    <Text variant="md" fontWeight="bold">{`${name}: `}</Text>
    {children}
  </Text>
);

function Payer({ ticket: { receipt, price } }: { ticket: Ticket }) {
  const number = splitStringByN(price?.organizationNumber, 3);
  const entries = [
    receipt?.orderedBy && [`${text('ticket_receipt_ordered_by')}:`, receipt.orderedBy],
    number && [price?.organizationName, `${text('ticket_receipt_organization_number')} ${number}`],
  ].filter((entry) => Array.isArray(entry));
  return (
    <Box gap={2}>
      {entries.map(([header, description]) => (
        <Box key={description} gap={2}>
          <GreyLine />
          <Box paddingHorizontal={3}>
            <Text variant="md">{header}</Text>
            <Text variant="md">{description}</Text>
          </Box>
        </Box>
      ))}
      <GreyLine />
    </Box>
  );
}
