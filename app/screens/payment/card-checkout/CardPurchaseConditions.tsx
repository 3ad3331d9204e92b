import type { StyleProp, ViewStyle } from 'react-native';
import { isUsingNorwegianLanguage, isUsingSwedishLanguage } from '../../../core/texts/currentLanguage';
import { buildSettings } from '../../../platform/buildSettings';
import { ConditionsLink } from '../conditions/ConditionsLink';
import { Country } from '../pay-action/Country';

const ENGLISH_PAGE = 'en/conditions-and-privacy/terms-of-purchase';

/** The terms of the country of sale: in its own language if the app uses that, otherwise in English. */
function getTermsPage(country: Country): string {
  if (country === Country.SWEDEN) {
    const page = isUsingSwedishLanguage() ? 'villkor-och-integritet/kopvillkor' : ENGLISH_PAGE;
    return `${buildSettings.TAVO_SE_URL}/${page}`;
  }
  const page = isUsingNorwegianLanguage() ? 'vilkar-og-personvern/vilkar-ved-kjop' : ENGLISH_PAGE;
  return `${buildSettings.TAVO_NO_URL}/${page}`;
}

export const CardPurchaseConditions = ({ country, style }: { country: Country; style?: StyleProp<ViewStyle> }) => (
  <ConditionsLink url={getTermsPage(country)} style={style} />
);
