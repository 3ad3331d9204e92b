import moment from 'moment-timezone';
import type { ReactNode } from 'react';
import { Separator } from '../../../../components/layout/Separator';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import { getAmountFromOereWithCurrency } from '../../../../core/formatting/money';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { TicketValidityArea } from '../TicketValidityArea';
import { olderReceiptTexts as text } from './olderReceiptTexts';

const formatted = (time: string) => getFormattedDate(moment(time), DateFormat.DateTimeShortMonth);

/** The price of an older ticket, by product, and the tax in it. */
export function ReceiptAccounting({ ticket }: { ticket: Ticket }) {
  const { price, receipt, passengerCategoryDescription, validFrom, validTo } = ticket;
  return (
    <Box gap={2}>
      <Box backgroundColor="white" padding={3} gap={1}>
        <TicketValidityArea ticket={ticket} />
        {receipt?.mainProductDescription ? <Text variant="md">{receipt.mainProductDescription}</Text> : null}
        <Text variant="md">{`1 ${passengerCategoryDescription.toLowerCase()}`}</Text>
        {price ? (
          <>
            <Separator />
            <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={1}>
              <Text variant="lg" fontWeight="bold">
                {text('ticket_receipt_amount_total')}
              </Text>
              <Text variant="lg">{getAmountFromOereWithCurrency(price.price)}</Text>
            </Box>
          </>
        ) : null}
      </Box>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={2} paddingHorizontal={3}>
        <Box>
          <InfoText>{text('ticket_receipt_valid')}</InfoText>
          <InfoText>{`${text('ticket_receipt_valid_from')} ${formatted(validFrom)}`}</InfoText>
          <InfoText>{`${text('ticket_receipt_valid_to')} ${formatted(validTo)}`}</InfoText>
        </Box>
        {price ? (
          <Box alignItems="flex-end" alignSelf="flex-end" style={{ marginLeft: 'auto' }}>
            <InfoText>{`${text('ticket_receipt_vat')} ${price.vatRate} %`}</InfoText>
            <InfoText>{`${text('ticket_receipt_vat_basis')} ${getAmountFromOereWithCurrency(price.vatBasis)}`}</InfoText>
            <InfoText>{`${text('ticket_receipt_vat')} ${getAmountFromOereWithCurrency(price.vat)}`}</InfoText>
          </Box>
        ) : null}
      </Box>
    </Box>
  );
}

const InfoText = ({ children }: { children: ReactNode }) => (
  <Text variant="sm" color="dimGrey">
    {children}
  </Text>
);
