import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Link } from '../../../design-system/Link';
import { privacyTexts } from './privacyTexts';

/** Opens the privacy policy of the app's region in the browser. */
export const PrivacyLink = () => (
  <Link
    variant="primary"
    size="md"
    alignSelf="center"
    marginTop={2}
    isExternal
    href={privacyTexts(useIsAppRegionSweden() ? 'privacy_egress_url_sverige' : 'privacy_egress_url')}
  >
    {privacyTexts('privacy_egress_text')}
  </Link>
);
