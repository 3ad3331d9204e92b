import { Page } from '../../../components/layout/Page';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { TextLink } from '../../../design-system/TextLink';
import { TaxiDeviationIllustration } from '../parts/taxiIllustrations';
import { taxiOfferTexts } from './taxiOfferTexts';

/** Shown when no company has an offer, or when the request failed. */
export const OffersError = ({ onChangeSearch }: { onChangeSearch: () => void }) => (
  <Page justifyContent="center" padding={4}>
    <TaxiDeviationIllustration width={160} style={{ alignSelf: 'center' }} />
    <Text variant="md" fontWeight="bold" marginTop={3} accessibilityRole="header" accessibilityLiveRegion="polite">
      {taxiOfferTexts('fetching_price_offers_error_header')}
    </Text>
    <Text variant="sm" marginTop={2}>
      {taxiOfferTexts('fetching_price_offers_error_one')}
    </Text>
    <Text variant="sm" marginTop={2}>
      {taxiOfferTexts('fetching_price_offers_error_two')}
    </Text>
    <Text variant="sm" marginTop={2} marginBottom={4}>
      {taxiOfferTexts('fetching_price_offers_error_three')}
      <TextLink variant="primary" size="sm" href={taxiOfferTexts('fetching_price_offers_error_link')}>
        {taxiOfferTexts('fetching_price_offers_error_readable_link')}
      </TextLink>
    </Text>
    <Button variant="secondary" size="lg" onPress={onChangeSearch}>
      {taxiOfferTexts('changeSearch')}
    </Button>
  </Page>
);
