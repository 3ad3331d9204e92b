import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { trackEventToGA } from '../../core/analytics/trackEventToGA';
import { isAndroid } from '../../core/device/device';
import { useNavigation } from '../../core/navigation/useNavigation';
import { AppRatingFullScreen } from './AppRatingFullScreen';
import { type AppRatingScreenParams, useAppRating } from './useAppRating';

export function AppRatingScreen() {
  const { header, text, analyticEvents } = useRoute().params as AppRatingScreenParams;
  const navigation = useNavigation();
  const { rateOnlyNative, storeNewAppRatingImpression } = useAppRating();
  const isAnswered = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once a showing
  useEffect(() => {
    trackEventToGA('APP_RATING_SCREEN_SHOWED', { label: isAndroid() ? 'android' : 'ios' });
    trackEventToGA(analyticEvents.openedFrom);
  }, []);

  /** A second press is part of the first answer. */
  const answerOnce = (answer: () => void) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    answer();
  };
  const decline = () => {
    trackEventToGA(analyticEvents.clickedNo);
    storeNewAppRatingImpression(false);
    navigation.goBack();
  };
  const rate = () =>
    rateOnlyNative('APP_RATING_NATIVE_OPENED_FROM_RATING', (isSuccess) => {
      trackEventToGA(isSuccess ? analyticEvents.clickedYesSuccess : analyticEvents.clickedYesFail);
      navigation.goBack();
    }).catch(() => {
      isAnswered.current = false;
    });

  return (
    <AppRatingFullScreen
      header={header}
      text={text}
      handleCloseButtonOnPress={answerOnce(decline)}
      handleRateAppOnPress={answerOnce(rate)}
    />
  );
}
