import { useEffect, useEffectEvent, useRef } from 'react';
import { trackEventToGA } from '../../core/analytics/trackEventToGA';
import { isAndroid } from '../../core/device/device';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { AppRatingFullScreen } from './AppRatingFullScreen';
import { type AppRatingAnalyticEvents, type AppRatingScreenParams, useAppRating } from './useAppRating';

export function AppRatingScreen() {
  const { header, text, analyticEvents } = useRouteParams<AppRatingScreenParams>();
  const navigation = useNavigation();
  const { rateOnlyNative, storeNewAppRatingImpression } = useAppRating();
  const isAnswered = useRef(false);
  /** Each caller passes its own event names. When opened by a link, there are none. */
  const track = (event: keyof AppRatingAnalyticEvents) => {
    if (analyticEvents) trackEventToGA(analyticEvents[event]);
  };
  const trackShown = useEffectEvent(() => {
    trackEventToGA('APP_RATING_SCREEN_SHOWED', { label: isAndroid() ? 'android' : 'ios' });
    track('openedFrom');
  });
  useEffect(() => trackShown(), []);

  /** Ignores further presses after the first answer. */
  const answerOnce = (answer: () => void) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    answer();
  };
  const decline = () => {
    track('clickedNo');
    storeNewAppRatingImpression(false);
    navigation.goBack();
  };
  const rate = () =>
    rateOnlyNative('APP_RATING_NATIVE_OPENED_FROM_RATING', (isSuccess) => {
      track(isSuccess ? 'clickedYesSuccess' : 'clickedYesFail');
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
