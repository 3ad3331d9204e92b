import { ScrollView } from 'react-native';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box, Button } from '../../../design-system';
import { PurchaseConditions } from '../conditions/PurchaseConditions';
import { getPayWithText } from '../methods/paymentMethodTexts';
import { MethodChoiceList } from './MethodChoiceList';
import { SimilarTripModal } from './SimilarTripModal';
import type { MethodChoice } from './useMethodChoice';
import type { SimilarTripWarning } from './useSimilarTripWarning';

interface SelectPaymentMethodContainerProps {
  choice: MethodChoice;
  warning: SimilarTripWarning;
  /** Busy from the press until the payment has begun. */
  isPaying: boolean;
  /** Runs the check first. */
  onInitiatePayment: (mayGoOn?: () => Promise<boolean>) => void;
  onClose: () => void;
  operators?: string[] | undefined;
  isTavoBus: boolean;
}

/** Room for the shadows of the methods, which a scrolling list would cut off. */
const SHADOW = 3;

/** From the choice of the method to the press of the pay button. */
export function SelectPaymentMethodContainer({
  choice,
  warning,
  isPaying,
  onInitiatePayment,
  onClose,
  operators,
  isTavoBus,
}: SelectPaymentMethodContainerProps) {
  const navigation = useNavigation();
  const checkSimilarTripsAndInitiatePayment = () => onInitiatePayment(warning.check);
  return (
    <>
      <ScrollView style={{ flexShrink: 1, flexGrow: 0, margin: -SHADOW }} contentContainerStyle={{ padding: SHADOW }}>
        <MethodChoiceList choice={choice} isDisabled={isPaying} />
      </ScrollView>
      <Box marginTop={3} gap={2}>
        <PurchaseConditions operators={operators} isTavoBus={isTavoBus} />
        <Button
          variant="primary"
          size="lg"
          isLoading={isPaying}
          isDisabled={!choice.selected}
          onPress={checkSimilarTripsAndInitiatePayment}
        >
          {getPayWithText(choice.selected)}
        </Button>
      </Box>
      <SimilarTripModal
        isVisible={warning.isOpen}
        reason={warning.reason}
        onClose={warning.close}
        onContinuePurchase={() => {
          warning.dismiss();
          onInitiatePayment();
        }}
        onGoToTicket={() => {
          warning.close();
          onClose();
          navigation.navigate(MainAppRoute.TICKETS_STACK, { screen: TicketsStackRoute.MY_TRIPS });
        }}
      />
    </>
  );
}
