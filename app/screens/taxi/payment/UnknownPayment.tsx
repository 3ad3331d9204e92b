import { Text } from '../../../design-system/Text';
import { paymentTexts } from './paymentTexts';
import { UnsuccessfulVippsPayment } from './UnsuccessfulVippsPayment';

interface UnknownPaymentProps {
  isAsking: boolean;
  onCheckAgain: () => void;
}

/** The only way on is an answer: another order could bring a second taxi. */
export const UnknownPayment = ({ isAsking, onCheckAgain }: UnknownPaymentProps) => (
  <UnsuccessfulVippsPayment
    header={paymentTexts('unknown_header')}
    buttonText={paymentTexts('check_again')}
    isLoading={isAsking}
    onPress={onCheckAgain}
  >
    <Text variant="sm" textAlign="center">
      {paymentTexts('unknown_body')}
    </Text>
  </UnsuccessfulVippsPayment>
);
