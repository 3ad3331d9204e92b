import { useEffect, useEffectEvent, useState } from 'react';
import { CloseInCorner } from '../../../components/buttons/CloseInCorner';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { AppSurveyModalStackRoute } from '../../../core/navigation/routes/AppSurveyModalStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { appSurveyTexts as text } from './appSurveyTexts';
import {
  completedOrClosedAppSurvey,
  getCompletedOrClosedAppSurvey,
  getHasSignedUpForTestersProgram,
  getWillHelpAfterAppSurveyBannerClosed,
  setWillHelpAfterAppSurveyBannerClosed,
} from './closedAppSurvey';

export function useShouldShowAppSurvey(): [isDue: boolean, setIsStartedOrClosed: (isStartedOrClosed: boolean) => void] {
  const isOn = useFeatureFlag('show-app-survey');
  const [isStartedOrClosed, setIsStartedOrClosed] = useState(true);
  useEffect(() => {
    getCompletedOrClosedAppSurvey().then(setIsStartedOrClosed);
  }, []);
  const [{ isLoggedIn }] = useLoginState();
  const tellShown = useEffectEvent(() => {
    if (isLoggedIn) remoteLogger.info(LogSource.APP_GENERAL, 'APP_SURVEY_SHOWN');
  });
  // Reports each appearance once, not again after a sign-in.
  useEffect(() => {
    if (isOn && !isStartedOrClosed) tellShown();
  }, [isOn, isStartedOrClosed]);
  return [isOn && !isStartedOrClosed, setIsStartedOrClosed];
}

export function useWillHelpAfterSurveyBannerClosed(): [isClosed: boolean, setIsClosed: (isClosed: boolean) => void] {
  const [isClosed, setIsClosed] = useState(false);
  useEffect(() => {
    getWillHelpAfterAppSurveyBannerClosed().then(setIsClosed);
  }, []);
  return [isClosed, setIsClosed];
}

/** Read again on each render, because the traveller may have signed up since. */
export function useHasSignedUpForTesterProgram(): boolean {
  const [hasSignedUp, setHasSignedUp] = useState(false);
  useEffect(() => {
    getHasSignedUpForTestersProgram().then(setHasSignedUp);
  });
  return hasSignedUp;
}

/** Invites travellers to the survey. Afterwards it thanks those who want to help further. */
export function AppSurvey() {
  const navigation = useNavigation();
  const [isDue, setIsStartedOrClosed] = useShouldShowAppSurvey();
  const [isThanksClosed, setIsThanksClosed] = useWillHelpAfterSurveyBannerClosed();
  const isTester = useHasSignedUpForTesterProgram();
  const startOrClose = (isClosed: boolean) => {
    completedOrClosedAppSurvey();
    setIsStartedOrClosed(true);
    if (isClosed) return;
    navigation.navigate(MainAppRoute.APP_SURVEY_MODAL_STACK, {
      screen: AppSurveyModalStackRoute.APP_SURVEY_PAGE_1,
      params: { pageId: 0 },
    });
  };
  if (isDue) return <HomeScreenAppSurveyButton onPress={startOrClose} />;
  if (!isTester || isThanksClosed) return null;
  return (
    <HomeScreenAppSurveyWillHelpBanner
      onPress={() => {
        setWillHelpAfterAppSurveyBannerClosed();
        setIsThanksClosed(true);
      }}
    />
  );
}

const HomeScreenAppSurveyButton = ({ onPress }: { onPress: (isClosed: boolean) => void }) => (
  <StaticCard colorScheme="green" padding={3}>
    <CardTexts title={text('app_survey_banner_title')} subtitle={text('app_survey_banner_subtitle')} />
    <Box flexDirection="row" marginTop={2}>
      <Button variant="primary" size="sm" onPress={() => onPress(false)}>
        {text('app_survey_start_button')}
      </Button>
    </Box>
    <CloseInCorner onPress={() => onPress(true)} />
  </StaticCard>
);

const HomeScreenAppSurveyWillHelpBanner = ({ onPress }: { onPress: () => void }) => (
  <StaticCard colorScheme="green" padding={3}>
    <CardTexts
      title={text('app_survey_banner_thank_you_title')}
      subtitle={text('app_survey_banner_thank_you_subtitle')}
    />
    <CloseInCorner onPress={onPress} />
  </StaticCard>
);

const CardTexts = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <Box gap={1} paddingRight={4}>
    <Text variant="sm" fontWeight="bold">
      {title}
    </Text>
    <Text variant="sm">{subtitle}</Text>
  </Box>
);
