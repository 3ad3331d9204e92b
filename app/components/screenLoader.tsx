import { type ReactNode, Suspense, useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView } from 'react-native';
import { renewFailedScreens } from '../core/navigation/lazyScreen';
import type { Navigation } from '../core/navigation/useNavigation';
import { useRetry } from '../core/remoteData/failedReads';
import { useForgetFailure } from '../core/remoteData/useForgetFailure';
import { Box } from '../design-system/Box';
import { Button } from '../design-system/Button';
import { loaderText } from '../design-system/designSystemTexts';
import { ErrorIllustration } from '../images/resultIllustrations';
import { commonButtonTexts } from './buttons/commonButtonTexts';
import { RetryButton } from './buttons/RetryButton';
import { colors } from './colors';
import { FallbackBoundary } from './FallbackBoundary';
import { EmptyScreen } from './layout/EmptyScreen';
import { screenLoaderTexts } from './screenLoaderTexts';

interface ScreenProps {
  children: ReactNode;
  navigation: Pick<Navigation, 'canGoBack' | 'goBack'>;
}

/** Keeps what waits or fails inside one screen: without it, either would take the whole app with it. */
export const screenLoader = ({ children, navigation }: ScreenProps) => (
  <FallbackBoundary fallback={(tryAgain) => <FailedScreen navigation={navigation} onTryAgain={tryAgain} />}>
    <Suspense fallback={<LoadingScreen navigation={navigation} />}>{children}</Suspense>
  </FallbackBoundary>
);

type WayBack = Pick<ScreenProps, 'navigation'>;

const WayBackButton = ({ navigation }: WayBack) =>
  navigation.canGoBack() ? (
    <Button variant="tertiary" size="md" onPress={navigation.goBack}>
      {commonButtonTexts('go_back')}
    </Button>
  ) : null;

/** Milliseconds in which most screens are there: a loader would only flicker. */
const UNNOTICED = 400;

/** With the phone's own spinner, since nothing that moves may have to load first. */
function LoadingScreen({ navigation }: WayBack) {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), UNNOTICED);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="white">
      {isSlow ? (
        <Box alignItems="center" gap={3}>
          <ActivityIndicator
            size="large"
            color={colors.actionGreen}
            accessible
            accessibilityRole="progressbar"
            accessibilityLabel={loaderText('loading')}
          />
          <WayBackButton navigation={navigation} />
        </Box>
      ) : null}
    </Box>
  );
}

function FailedScreen({ navigation, onTryAgain }: WayBack & { onTryAgain: () => void }) {
  const forgetFailure = useForgetFailure();
  useRetry(true, onTryAgain);
  useEffect(() => {
    // From now on each try and each visit begins anew.
    renewFailedScreens();
    forgetFailure();
  }, [forgetFailure]);
  return (
    <ScrollView style={{ backgroundColor: colors.white }} contentContainerStyle={{ flexGrow: 1 }}>
      <EmptyScreen
        illustration={<ErrorIllustration width={120} />}
        heading={screenLoaderTexts('failed')}
        isScreenTitle
        text={screenLoaderTexts('what_to_do')}
      >
        <RetryButton size="lg" marginTop={2} onRetry={onTryAgain} />
        <WayBackButton navigation={navigation} />
      </EmptyScreen>
    </ScrollView>
  );
}
