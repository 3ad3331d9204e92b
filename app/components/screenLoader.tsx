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

/** Limits loading and failure to one screen. Without this, either would replace the whole app. */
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

/** Milliseconds before the loader appears. Most screens open faster, and it would only flicker. */
const UNNOTICED = 400;

/** Uses the phone's own spinner, because the app's animations may not have loaded yet. */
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
    // Clears the failures, so that the next try or visit loads again.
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
