import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { RetryButton } from '../../../components/buttons/RetryButton';
import { Page } from '../../../components/layout/Page';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { BackButton } from '../../../design-system/BackButton';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { postTaxiRatingAndTags } from '../../../travel/taxi/taxiApi';
import { RatingLoader } from './RatingLoader';
import { ratingTexts } from './ratingTexts';
import { TaxiRatingStarContainer } from './TaxiRatingStarContainer';
import { TaxiRatingSuccessScreen } from './TaxiRatingSuccessScreen';
import { TaxiRatingTagsContainer } from './TaxiRatingTags';
import { useRatingDetails } from './useRatingDetails';

const events = createAnalyticsEvents(
  'TAXI_SEND_FEEDBACK',
  'TAXI_USER_GAVE_RATING_ON_STARTUP',
  'TAXI_USER_GAVE_RATING_AFTER_TRIP',
);

interface TaxiRatingContainerProps {
  tripId: string;
  /** Whether the app opened the rating at start-up, not after a ride. */
  openedFromStart: boolean;
  handleCloseButtonOnPress: () => void;
  handleOpenAppRating: () => void;
  isRatingSuccess: boolean;
  setIsRatingSuccess: (isSuccess: boolean) => void;
}

/** The rating in steps: stars, then complaints, then thanks. */
export function TaxiRatingContainer({
  tripId,
  openedFromStart,
  handleCloseButtonOnPress,
  handleOpenAppRating,
  isRatingSuccess,
  setIsRatingSuccess,
}: TaxiRatingContainerProps) {
  const { details, tags, hasFailed: hasNoDetails, tryAgain } = useRatingDetails(tripId, openedFromStart);
  const [starRating, setStarRating] = useState(0);
  const [message, setMessage] = useState('');
  const [isStarViewShown, setIsStarViewShown] = useState(true);
  const { sending, setSending, postRatingAndFeedback } = useSendRating(details?.tripId, openedFromStart);
  const scrollView = useRef<ScrollViewInstance>(null);
  // Scrolls up at each new step.
  useEffect(() => {
    scrollView.current?.scrollTo({ y: 0, animated: true });
  }, [starRating, isStarViewShown, isRatingSuccess]);

  const handleOnRatingAndTagsSubmit = async (ratingScore: number, chosenTags: string[]) => {
    if (await postRatingAndFeedback({ ratingScore, message, tags: chosenTags })) setIsRatingSuccess(true);
  };
  const chooseStars = (score: number) => {
    setStarRating(score);
    setSending('no');
    if (score < 5) setIsStarViewShown(false);
    else handleOnRatingAndTagsSubmit(score, []);
  };

  const getView = () => {
    if (isRatingSuccess) {
      const isFull = starRating === 5;
      return (
        <TaxiRatingSuccessScreen
          fiveStars={isFull}
          handleCloseButtonOnPress={handleCloseButtonOnPress}
          handleOpenAppRating={handleOpenAppRating}
        />
      );
    }
    if (!details) return hasNoDetails ? <MissingDetails onTryAgain={tryAgain} /> : <RatingLoader />;
    if (!isStarViewShown) {
      return (
        <TaxiRatingTagsContainer
          message={message}
          setMessage={setMessage}
          ratingTags={tags}
          ratingScore={starRating}
          taxiratingDetails={details}
          handleOnSubmit={(chosenTags) => handleOnRatingAndTagsSubmit(starRating, chosenTags)}
          isSending={sending === 'yes'}
          hasFailed={sending === 'failed'}
        />
      );
    }
    return (
      <TaxiRatingStarContainer
        taxiratingDetails={details}
        starRating={starRating}
        handleStarRatingButtonClicked={chooseStars}
        hasFailed={sending === 'failed'}
      />
    );
  };
  const hasBackButton = !isStarViewShown && !isRatingSuccess;
  return (
    <Box flex={1}>
      <Page
        isBusy={sending === 'yes'}
        innerRef={scrollView}
        backgroundColor="transparent"
        isFullWidth={isRatingSuccess}
        paddingTop={isRatingSuccess ? 0 : 8}
      >
        {getView()}
      </Page>
      {hasBackButton ? (
        <BackButton
          size="sm"
          color="white"
          onPress={() => setIsStarViewShown(true)}
          style={{ position: 'absolute', top: 12, left: 18 }}
        />
      ) : null}
    </Box>
  );
}

/** Sends a rating, one at a time. Returns whether it succeeded. */
function useSendRating(tripId: string | undefined, openedFromStart: boolean) {
  const [sending, setSending] = useState<'no' | 'yes' | 'failed'>('no');
  const postRatingAndFeedback = async (rating: Parameters<typeof postTaxiRatingAndTags>[1]): Promise<boolean> => {
    if (!tripId || rating.ratingScore === 0 || sending === 'yes') return false;
    setSending('yes');
    events.TAXI_SEND_FEEDBACK();
    if (openedFromStart) events.TAXI_USER_GAVE_RATING_ON_STARTUP();
    else events.TAXI_USER_GAVE_RATING_AFTER_TRIP();
    try {
      await postTaxiRatingAndTags(tripId, rating);
      setSending('no');
      return true;
    } catch {
      setSending('failed');
      return false;
    }
  };
  return { sending, setSending, postRatingAndFeedback };
}

const MissingDetails = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <Box flexGrow={1} justifyContent="center" padding={3} gap={3}>
    <Text
      isScreenTitle
      variant="lg"
      fontWeight="bold"
      color="white"
      textAlign="center"
      accessibilityRole="header"
      accessibilityLiveRegion="polite"
    >
      {ratingTexts('not_loaded')}
    </Text>
    <RetryButton size="lg" onRetry={onTryAgain} />
  </Box>
);
