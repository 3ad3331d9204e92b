import { useEffect, useEffectEvent } from 'react';
import { colors } from '../../../components/colors';
import { Column } from '../../../components/layout/Column';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { TaxiSuccessIllustration } from '../parts/taxiIllustrations';
import { taxiTexts } from '../taxiTexts';
import { ratingTexts } from './ratingTexts';

interface TaxiRatingSuccessScreenProps {
  handleCloseButtonOnPress: () => void;
  fiveStars: boolean;
  handleOpenAppRating: () => void;
}

/** Thanks for the rating, and asks satisfied travellers to rate the app. */
export function TaxiRatingSuccessScreen({
  handleCloseButtonOnPress,
  fiveStars,
  handleOpenAppRating,
}: TaxiRatingSuccessScreenProps) {
  const isAskingForApp = useFeatureFlag('show-app-rating-in-taxi') && fiveStars;
  const ask = useEffectEvent(handleOpenAppRating);
  useEffect(() => {
    if (isAskingForApp) ask();
  }, [isAskingForApp]);
  return (
    <Box flexGrow={1} style={{ backgroundColor: colors.darkGreenContrast }}>
      <Column flexGrow={1} padding={3} paddingTop={8}>
        <Box flexGrow={1} justifyContent="center" gap={3}>
          <TaxiSuccessIllustration width={150} colorScheme="dark" />
          <Heading
            isScreenTitle
            variant="xl-sans"
            fontWeight="bold"
            color="white"
            textAlign="center"
            accessibilityLiveRegion="polite"
          >
            {ratingTexts('thank_you_for_feedback')}
          </Heading>
        </Box>
        <Button
          variant="secondary"
          size="lg"
          accessibilityLabel={taxiTexts('accessibilityLabelCloseModalButton')}
          onPress={handleCloseButtonOnPress}
        >
          {ratingTexts('dismiss_large')}
        </Button>
      </Column>
    </Box>
  );
}
