import { InformationOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { LeavePaymentButton } from './LeavePaymentButton';
import { taxiPaymentTexts } from './taxiPaymentTexts';
import { UnsuccessfulVippsPayment } from './UnsuccessfulVippsPayment';

interface UnknownPaymentProps {
  isAsking: boolean;
  onCheckAgain: () => void;
}

export const UnknownPayment = ({ isAsking, onCheckAgain }: UnknownPaymentProps) => (
  <UnsuccessfulVippsPayment
    illustration={<InformationOutline24Icon width={60} height={60} />}
    header={taxiPaymentTexts('unknown_header')}
    buttonText={taxiPaymentTexts('check_again')}
    isLoading={isAsking}
    onPress={onCheckAgain}
  >
    <Text variant="sm" textAlign="center">
      {taxiPaymentTexts('unknown_body')}
    </Text>
    <LeavePaymentButton />
  </UnsuccessfulVippsPayment>
);
