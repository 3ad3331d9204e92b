import { customerServicePhoneLink } from '../../../core/formatting/customerServicePhone';
import { Text } from '../../../design-system/Text';
import { TextLink } from '../../../design-system/TextLink';
import { claimTexts } from '../claimTexts';
import { ProblemFrame } from './ProblemFrame';
import { useGoToAttachments } from './useGoToAttachments';

export const PaymentProblemsScreen = () => (
  <ProblemFrame title={claimTexts('payment_issues')} onStart={useGoToAttachments()}>
    <Text variant="md" textAlign="center">
      {claimTexts('call_us')}
      <TextLink variant="primary" size="md" href={customerServicePhoneLink} isExternal={false}>
        {claimTexts('phone_number')}
      </TextLink>
      {' ('}
      <TextLink variant="primary" size="md" href={claimTexts('web_url')}>
        {claimTexts('opening_hours')}
      </TextLink>
      {')'}
    </Text>
  </ProblemFrame>
);
