import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { Text } from '../../../design-system/Text';
import { TextLink } from '../../../design-system/TextLink';
import { buildSettings } from '../../../platform/buildSettings';
import { consentTexts } from './consentTexts';

const text = createTextWithBundle({
  accept_by_joining: {
    no: 'Ved å bli medlem godtar du ',
    sv: 'Genom att bli medlem godkänner du ',
    en: 'By joining you accept ',
  },
});

/** The way to what a member has accepted, or is about to. */
export const MembershipTerms = ({ isMember }: { isMember: boolean }) => (
  <Text variant="sm">
    {isMember ? consentTexts('loyalty_membership_description_1') : text('accept_by_joining')}
    <TextLink size="sm" href={`${buildSettings.TAVO_NO_URL}/${consentTexts('membership_terms_egress_url')}`}>
      {consentTexts('loyalty_membership_description_2')}
    </TextLink>
  </Text>
);
