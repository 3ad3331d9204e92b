import { type ReactNode, Suspense, useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView } from 'react-native';
import { renewFailedScreens } from '../core/navigation/lazyScreen';
import type { Navigation } from '../core/navigation/useNavigation';
import { useRetry } from '../core/remoteData/failedReads';
import { useForgetFailure } from '../core/remoteData/useForgetFailure';
import { createTextWithBundle } from '../core/texts/createTextWithBundle';
import { Box } from '../design-system/Box';
import { Button } from '../design-system/Button';
import { loaderText } from '../design-system/loaderTexts';
import { Text } from '../design-system/Text';
import { ErrorIllustration } from '../images/resultIllustrations';
import { commonButtonTexts } from './buttons/commonButtonTexts';
import { colors } from './colors';
import { FallbackBoundary } from './FallbackBoundary';
import { ScreenView } from './layout/ScreenView';

const text = createTextWithBundle({
  failed: { no: 'Vi fikk ikke åpnet denne siden', sv: 'Vi kunde inte öppna sidan', en: 'We couldn’t open this page' },
  what_to_do: {
    no: 'Sjekk at du er på nett, og prøv igjen.',
    sv: 'Kontrollera att du är uppkopplad och försök igen.',
    en: 'Check that you are online, and try again.',
  },
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
});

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
    <ScreenView style={{ alignItems: 'center', justifyContent: 'center' }}>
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
    </ScreenView>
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
    <ScrollView
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 }}
    >
      <ErrorIllustration width={120} />
      <Text variant="lg" fontWeight="bold" textAlign="center" marginTop={3} accessibilityRole="header" isScreenTitle>
        {text('failed')}
      </Text>
      <Text variant="md" textAlign="center" marginTop={1} marginBottom={4} accessibilityLiveRegion="polite">
        {text('what_to_do')}
      </Text>
      <Box alignItems="center" gap={2}>
        <Button variant="primary" size="lg" onPress={onTryAgain}>
          {text('try_again')}
        </Button>
        <WayBackButton navigation={navigation} />
      </Box>
    </ScrollView>
  );
}
