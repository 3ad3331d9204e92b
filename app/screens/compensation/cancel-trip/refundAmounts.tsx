import { getAmountFromOereWithCurrency } from '../../../core/formatting/money';
import { Box } from '../../../design-system/Box';
import { DividerLine } from '../../../design-system/DividerLine';
import { Text, type TextProps } from '../../../design-system/Text';
import type { NonRefundableItem, RefundOptions } from '../refunds/refundRecords';
import { cancelTripTexts } from './cancelTripTexts';

interface AmountRowProps extends Pick<TextProps, 'variant' | 'fontWeight'> {
  label: string;
  amount: string;
  amountWeight?: TextProps['fontWeight'];
}

/** Screen readers read an `accessible` row as one sentence. */
const AmountRow = ({ label, amount, variant = 'sm', fontWeight, amountWeight = fontWeight }: AmountRowProps) => (
  <Box flexDirection="row" justifyContent="space-between" gap={2} accessible>
    <Text variant={variant} fontWeight={fontWeight} flexShrink={1}>
      {label}
    </Text>
    <Text variant={variant} fontWeight={amountWeight} flexShrink={0}>
      {amount}
    </Text>
  </Box>
);

/** Price, fees and refund. All amounts come from the backend; nothing is calculated here. */
export function RefundCalculation({ refundOptions }: { refundOptions: RefundOptions }) {
  const { orderAmount, refundAmount, nonRefundableItems, nonRefundableFeeItems, currency } = refundOptions;
  const kept = [...nonRefundableItems, ...nonRefundableFeeItems];
  return (
    <Box backgroundColor="mint" borderRadius="md" padding={3} gap={2}>
      <AmountRow
        label={cancelTripTexts('you_paid')}
        amount={getAmountFromOereWithCurrency(orderAmount, currency)}
        fontWeight="bold"
        amountWeight="normal"
      />
      {kept.length > 0 ? (
        <>
          <DividerLine />
          <Text variant="sm" fontWeight="bold">
            {cancelTripTexts('we_keep')}
          </Text>
          <NonRefundableItems nonRefundableItems={kept} currency={currency} />
        </>
      ) : null}
      <DividerLine />
      <AmountRow
        label={cancelTripTexts('your_total_refund')}
        amount={getAmountFromOereWithCurrency(refundAmount, currency)}
        variant="lg"
        fontWeight="bold"
      />
    </Box>
  );
}

interface NonRefundableItemsProps extends Pick<RefundOptions, 'currency'> {
  nonRefundableItems: NonRefundableItem[];
}

const NonRefundableItems = ({ nonRefundableItems, currency }: NonRefundableItemsProps) =>
  nonRefundableItems.map(({ amount, description }, index) => (
    <AmountRow
      // biome-ignore lint/suspicious/noArrayIndexKey: two items can be alike, and none ever moves
      key={index}
      label={description}
      amount={`- ${getAmountFromOereWithCurrency(amount, currency)}`}
    />
  ));
