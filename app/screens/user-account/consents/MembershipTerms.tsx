import { Text } from '../../../design-system/Text';
import { TextLink } from '../../../design-system/TextLink';
import { buildSettings } from '../../../platform/buildSettings';
import { consentTexts } from './consentTexts';

/** A link to the membership terms, for members and before joining. */
export const MembershipTerms = ({ isMember }: { isMember: boolean }) => (
  <Text variant="sm">
    {isMember ? consentTexts('loyalty_membership_description_1') : consentTexts('accept_by_joining')}
    <TextLink size="sm" href={`${buildSettings.TAVO_NO_URL}/${consentTexts('membership_terms_egress_url')}`}>
      {consentTexts('loyalty_membership_description_2')}
    </TextLink>
  </Text>
);
