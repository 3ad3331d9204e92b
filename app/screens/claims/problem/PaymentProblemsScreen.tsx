import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { splitStringByN } from '../../../core/texts/splitStringByN';
import { Text } from '../../../design-system/Text';
import { TextLink } from '../../../design-system/TextLink';
import { buildSettings, helpPages } from '../../../platform/buildSettings';
import { ProblemFrame } from './ProblemFrame';
import { useGoToAttachments } from './useGoToAttachments';

const { CUSTOMER_SERVICE_PHONE } = buildSettings;
const { helpAndContact } = helpPages;
const phoneNumber = splitStringByN(CUSTOMER_SERVICE_PHONE, 2).replaceAll(' ', '\u00A0'); // stays in one line

const text = createTextWithBundle({
  page_title: { no: 'Problemer med betaling', sv: 'Problem med betalning', en: 'Payment problems' },
  call_us: {
    no: 'Haster det, anbefaler vi at du ringer oss på ',
    sv: 'Om det är bråttom rekommenderar vi att du ringer oss på ',
    en: "If it's urgent, we recommend that you call us at ",
  },
  phone_number: { no: phoneNumber, sv: phoneNumber, en: phoneNumber },
  web_url: { no: helpAndContact.no, sv: helpAndContact.no, en: helpAndContact.en },
  opening_hours: { no: 'Se åpningstidene', sv: 'Se öppettiderna', en: 'View opening hours' },
});

export const PaymentProblemsScreen = () => (
  <ProblemFrame title={text('page_title')} onStart={useGoToAttachments()}>
    <Text variant="md" textAlign="center">
      {text('call_us')}
      <TextLink variant="primary" size="md" href={`tel:${CUSTOMER_SERVICE_PHONE}`} isExternal={false}>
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
