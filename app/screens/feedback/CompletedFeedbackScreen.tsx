import { useEffect, useEffectEvent } from 'react';
import { colors } from '../../components/colors';
import { Column } from '../../components/layout/Column';
import { EllipseBackground } from '../../components/layout/EllipseBackground';
import { Page } from '../../components/layout/Page';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { useFeatureFlag } from '../../core/toggles/featureToggles';
import { Box } from '../../design-system/Box';
import { Heading } from '../../design-system/Heading';
import { Text } from '../../design-system/Text';
import { getStoreName, useAppRating } from '../app-rating';
import { CustomerServiceSection } from './CustomerServiceSection';
import { CheckMarkIcon } from './feedbackIllustrations';
import { getShortDescriptionForFeedbackType, feedbackTexts as text } from './feedbackTexts';
import { FeedbackOriginId } from './form/FeedbackOriginId';

interface CompletedFeedbackParams {
  originId: FeedbackOriginId;
  isHappy: boolean;
}

export function CompletedFeedbackScreen() {
  const { originId = FeedbackOriginId.DEFAULT, isHappy = false } = useRouteParams<CompletedFeedbackParams>();
  useAskHappyOnes(isHappy);
  return (
    <Page isFullWidth>
      <Box style={{ paddingTop: 60, backgroundColor: colors.lightGreen20 }}>
        <Column alignItems="center" gap={3} paddingHorizontal={3}>
          <CheckMarkIcon />
          <Heading variant="xl-sans" fontWeight="bold" textAlign="center">
            {text('thank_you_for_feedback')}
          </Heading>
          <Text variant="sm" textAlign="center">
            {text('completed_feedback_text')(getShortDescriptionForFeedbackType(originId))}
          </Text>
        </Column>
      </Box>
      <EllipseBackground color={colors.lightGreen20} />
      <CustomerServiceSection
        text={text('completed_with_customer_service') + text('customer_service_text')}
        buttonSize="lg"
      />
    </Page>
  );
}

/** Asks satisfied travellers to rate the app in the store as well. */
function useAskHappyOnes(isHappy: boolean) {
  const navigation = useNavigation();
  const isOn = useFeatureFlag('show-app-rating-in-feedback');
  const { rateWithModal } = useAppRating();
  const ask = useEffectEvent(() => {
    rateWithModal(navigation, {
      text: text('do_you_want_to_rate_too')(getStoreName()),
      analyticEvents: {
        openedFrom: 'APP_RATING_NAVIGATE_FROM_AFTER_FEEDBACK',
        clickedYesSuccess: 'APP_RATING_FEEDBACK_CLICKED_YES_SUCCESS',
        clickedYesFail: 'APP_RATING_FEEDBACK_CLICKED_YES_FAIL',
        clickedNo: 'APP_RATING_FEEDBACK_CLICKED_NO',
      },
    });
  });
  useEffect(() => {
    if (isOn && isHappy) ask();
  }, [isOn, isHappy]);
}
