import { useState } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { getStreetAndNumber } from '../../../travel/taxi/TaxiAddress';
import type { TaxiRatingDetails } from '../../../travel/taxi/taxiTrip';
import { TaxiDestinationIllustration, TaxiIllustration } from '../parts/taxiIllustrations';
import { InfoContainer } from './InfoContainer';
import { PriceText } from './PriceText';
import { FeedbackStarContainer } from './ratingStars';
import { ratingTexts } from './ratingTexts';

interface TaxiRatingStarContainerProps {
  taxiratingDetails: TaxiRatingDetails;
  starRating: number;
  handleStarRatingButtonClicked: (score: number) => void;
  hasFailed: boolean;
}

/** Asks for one to five stars. */
export function TaxiRatingStarContainer({
  taxiratingDetails,
  starRating,
  handleStarRatingButtonClicked,
  hasFailed,
}: TaxiRatingStarContainerProps) {
  const { to, companyName } = taxiratingDetails;
  const [isLostPropertyShown, setIsLostPropertyShown] = useState(false);
  return (
    <>
      <Box padding={3} gap={3} flexGrow={1} justifyContent="center">
        <TaxiDestinationIllustration width={172} />
        <Text isScreenTitle variant="lg" fontWeight="bold" color="white" textAlign="center" accessibilityRole="header">
          {ratingTexts('rating_and_feedback_header')(to ? getStreetAndNumber(to) : '')}
        </Text>
        <PriceText missingRating={taxiratingDetails} />
        <FeedbackStarContainer
          header={`${ratingTexts('rating_headline_one')} ${companyName}${ratingTexts('rating_headline_two')}`}
          score={starRating}
          onClickStar={handleStarRatingButtonClicked}
        />
        <PressArea
          accessibilityRole="button"
          accessibilityLabel={ratingTexts('forgotten_something_header')}
          onPress={() => setIsLostPropertyShown(true)}
          radius="xl"
          style={{ alignSelf: 'center' }}
        >
          {(isPressed) => (
            <Box
              borderWidth={1}
              borderColor="white"
              borderRadius="xl"
              paddingHorizontal={3}
              paddingVertical={1}
              backgroundColor={isPressed ? 'whiteAlpha.200' : undefined}
            >
              <Text variant="md" color="white">
                {ratingTexts('forgotten_something_header')}
              </Text>
            </Box>
          )}
        </PressArea>
        <DialogBox isVisible={isLostPropertyShown} onClose={() => setIsLostPropertyShown(false)}>
          <TaxiIllustration width={123} />
          <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header" marginTop={2}>
            {ratingTexts('forgotten_something_header')}
          </Text>
          <Text variant="sm" textAlign="center" marginTop={1}>
            {ratingTexts('forgotten_something_text')}
          </Text>
          <InfoContainer {...taxiratingDetails} />
        </DialogBox>
      </Box>
      {hasFailed ? (
        <Box padding={3}>
          <StaticAlert variant="error">{ratingTexts('not_sent')}</StaticAlert>
        </Box>
      ) : null}
    </>
  );
}
