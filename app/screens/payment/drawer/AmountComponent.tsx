import { Text } from '../../../design-system/Text';
import { addCurrencyNOK, type GiftCardsState } from '../gift-cards/giftCardShares';

interface AmountComponentProps {
  /** Left out for renewals, which show the total elsewhere. */
  totalAmountString?: string | undefined;
  giftCardsState: GiftCardsState;
}

/** The amount to pay, for example "349 kr − 100 kr = 249 kr" with a gift card. */
export function AmountComponent({ totalAmountString = '', giftCardsState }: AmountComponentProps) {
  const { usedCodeAmounts, remainingAmountToPay } = giftCardsState;
  if (!totalAmountString && usedCodeAmounts.length === 0) return null;
  return (
    <Text
      variant="md"
      textAlign="center"
      alignSelf="center"
      maxWidth="80%"
      marginBottom={3}
      accessibilityLiveRegion="polite"
    >
      {totalAmountString}
      {usedCodeAmounts.map(({ valueCode, amount }) => (
        <Text key={valueCode} variant="md" color="pine">{` \u2212 ${addCurrencyNOK(amount)}`}</Text>
      ))}
      {usedCodeAmounts.length > 0 && (
        <Text variant="md" color="pine">{` = ${addCurrencyNOK(remainingAmountToPay)}`}</Text>
      )}
    </Text>
  );
}
