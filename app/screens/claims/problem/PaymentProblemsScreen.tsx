import { customerServicePhone, customerServicePhoneLink } from '../../../core/formatting/customerServicePhone';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { Text } from '../../../design-system/Text';
import { TextLink } from '../../../design-system/TextLink';
import { helpPages } from '../../../platform/buildSettings';
import { ProblemFrame } from './ProblemFrame';
import { useGoToAttachments } from './useGoToAttachments';

const { helpAndContact } = helpPages;

const text = createTextWithBundle({
  page_title: { no: 'Problemer med betaling', sv: 'Problem med betalning', en: 'Payment problems' },
  call_us: {
    no: 'Haster det, anbefaler vi at du ringer oss på ',
    sv: 'Om det är bråttom rekommenderar vi att du ringer oss på ',
    en: "If it's urgent, we recommend that you call us at ",
  },
  phone_number: { no: customerServicePhone, sv: customerServicePhone, en: customerServicePhone },
  web_url: { no: helpAndContact.no, sv: helpAndContact.no, en: helpAndContact.en },
  opening_hours: { no: 'Se åpningstidene', sv: 'Se öppettiderna', en: 'View opening hours' },
});

export const PaymentProblemsScreen = () => (
  <ProblemFrame title={text('page_title')} onStart={useGoToAttachments()}>
    <Text variant="md" textAlign="center">
      {text('call_us')}
      <TextLink variant="primary" size="md" href={customerServicePhoneLink} isExternal={false}>
        {text('phone_number')}
      </TextLink>
      {' ('}
      <TextLink variant="primary" size="md" href={text('web_url')}>
        {text('opening_hours')}
      </TextLink>
      {')'}
    </Text>
  </ProblemFrame>
);
