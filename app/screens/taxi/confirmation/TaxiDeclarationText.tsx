import { useState } from 'react';
import { useIsScreenReaderEnabled } from '../../../components/screenReaderState';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { getPressTraits } from '../../../design-system/base/getPressTraits';
import { followLink, Link } from '../../../design-system/Link';
import { Text, type TextProps } from '../../../design-system/Text';
import { taxiTexts } from '../taxiTexts';
import { taxiConfirmationTexts } from './taxiConfirmationTexts';

const events = createAnalyticsEvents('TAXI_OPEN_TAVO_BOOKING_CONDITIONS', 'TAXI_OPEN_PRIVACY_POLICY');

interface Place {
  /** Whether the link isn't part of a sentence. */
  isAlone?: boolean;
}

const Conditions = (place: Place) => (
  <DeclarationLink
    {...place}
    text={taxiConfirmationTexts('conditionsOfCarriage')}
    href={taxiTexts('bookingConditionLink')}
    track={events.TAXI_OPEN_TAVO_BOOKING_CONDITIONS}
  />
);

const Privacy = (place: Place) => (
  <DeclarationLink
    {...place}
    text={taxiConfirmationTexts('privacyPolicy')}
    href={taxiConfirmationTexts('privacyPolicyLink')}
    track={events.TAXI_OPEN_PRIVACY_POLICY}
  />
);

/** Screen readers can't reach links within a text, so they get separate ones. */
export function TaxiDeclarationText() {
  const isEnabled = useIsScreenReaderEnabled();
  const [hasScreenReader] = useState(isEnabled);
  if (hasScreenReader) {
    return (
      <Box>
        <Text variant="xs" color="dimGrey">
          {taxiConfirmationTexts('purchaseDeclaration')}
        </Text>
        <Box flexDirection="row" flexWrap="wrap" gap={2} marginTop={1}>
          <Conditions isAlone />
          <Privacy isAlone />
        </Box>
      </Box>
    );
  }
  return (
    <Text variant="xs" color="dimGrey">
      {taxiConfirmationTexts('purchaseDeclaration')}
      <Privacy />
      {taxiConfirmationTexts('and')}
      <Conditions />
      {taxiConfirmationTexts('conditions_of_no_show')}
    </Text>
  );
}

interface DeclarationLinkProps extends Place {
  text: string;
  href: string;
  track: () => void;
}

const DeclarationLink = ({ text, href, track, isAlone }: DeclarationLinkProps) => {
  if (isAlone) {
    return (
      <Link size="xs" href={href} isExternal={false} onPress={track}>
        {text}
      </Link>
    );
  }
  const onPress = () => {
    track();
    followLink({ href });
  };
  const traits = getPressTraits({ accessibilityRole: 'link', href, onPress });
  return (
    <Text {...(traits as TextProps)} variant="xs" color="dimGrey" textDecorationLine="underline" suppressHighlighting>
      {text}
    </Text>
  );
};
