import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Link } from '../../../design-system';
import { links } from '../../../platform/links';
import { privacyTexts } from './privacyTexts';

/** Leads to the privacy policy of the app's region, in the browser. */
export function PrivacyLink() {
  const address = privacyTexts(useIsAppRegionSweden() ? 'privacy_egress_url_sverige' : 'privacy_egress_url');
  return (
    <Link
      variant="primary"
      size="md"
      isExternal
      alignSelf="center"
      marginTop={2}
      onPress={() => links.open(address).catch(doNothingAndReturnUndefined)}
    >
      {privacyTexts('privacy_egress_text')}
    </Link>
  );
}
