import { ScrollView } from 'react-native';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { PurchaseConditions } from '../conditions/PurchaseConditions';
import { GiftCardButtonAndModal } from '../gift-cards/GiftCardButtonAndModal';
import { GiftCardList } from '../gift-cards/GiftCardList';
import { giftCardTexts } from '../gift-cards/giftCardTexts';
import { getPayWithText } from '../paymentMethodTexts';
import { MethodChoiceList } from './MethodChoiceList';
import { SimilarTripQuestion } from './SimilarTripQuestion';
import type { MeansOfPayment } from './useMeansOfPayment';
import type { SimilarTripWarning } from './useSimilarTripWarning';

export interface SelectPaymentMethodContainerProps {
  means: MeansOfPayment;
  warning: SimilarTripWarning;
  /** True until the payment has begun. */
  isPaying: boolean;
  /** Checks `mayGoOn` first. */
  onInitiatePayment: (mayGoOn?: () => Promise<boolean>) => void;
  onClose: () => void;
  operators?: string[] | undefined;
  isTavoBus: boolean;
}

/** Room for the shadows of the methods, which a scrolling list would cut off. */
const SHADOW = 3;
/** Padding for the touch area around the last button. Without it, the list could be scrolled by that much. */
const REACH = 16;

/** The choice of payment methods and gift cards, and the pay button. */
export function SelectPaymentMethodContainer({
  means,
  warning,
  isPaying,
  onInitiatePayment,
  onClose,
  operators,
  isTavoBus,
}: SelectPaymentMethodContainerProps) {
  const { choice, giftCards, giftCardDialog, isCovered } = means;
  const checkSimilarTripsAndInitiatePayment = () => onInitiatePayment(warning.check);
  return (
    <>
      <ScrollView
        style={{ flexShrink: 1, flexGrow: 0, margin: -SHADOW, marginBottom: -REACH }}
        contentContainerStyle={{ padding: SHADOW, paddingBottom: REACH }}
      >
        <Box gap={2}>
          {isCovered ? null : <MethodChoiceList choice={choice} isDisabled={isPaying} />}
          <GiftCardList giftCards={giftCards} isDisabled={isPaying} />
          {giftCards.isEnabled && choice.shouldShowAddGiftCardButton ? (
            <GiftCardButtonAndModal dialog={giftCardDialog} disabled={isPaying} />
          ) : null}
        </Box>
      </ScrollView>
      <Box marginTop={3} gap={2}>
        <PurchaseConditions operators={operators} isTavoBus={isTavoBus} />
        <Button
          variant="primary"
          size="lg"
          isLoading={isPaying}
          isDisabled={!choice.selected && !isCovered}
          onPress={checkSimilarTripsAndInitiatePayment}
        >
          {isCovered ? giftCardTexts('pay_with_gift_card') : getPayWithText(choice.selected)}
        </Button>
      </Box>
      <SimilarTripQuestion warning={warning} onContinuePurchase={() => onInitiatePayment()} onClose={onClose} />
    </>
  );
}
