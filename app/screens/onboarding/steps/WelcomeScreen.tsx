import { useState } from 'react';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { WaveStart } from '../waves';
import { LoginDrawer, type LoginDrawerView } from './LoginDrawer';
import { OnboardingFrame } from './OnboardingFrame';
import { WelcomeIllustration } from './onboardingIllustrations';
import { welcomeTexts as text } from './onboardingTexts';

export function WelcomeScreen() {
  const navigation = useNavigation();
  const isLandscape = useIsLandscape();
  const [viewState, setViewState] = useState<LoginDrawerView>();
  return (
    <>
      <OnboardingFrame
        Illustration={WelcomeIllustration}
        widths={{ landscape: '64%', portrait: '60%' }}
        background={<WaveStart width="100%" />}
        footer={
          <>
            <Box flexDirection={isLandscape ? 'row-reverse' : 'column'} gap={2}>
              <Box flex={isLandscape ? 1 : undefined}>
                <Button variant="primary" size="lg" onPress={() => setViewState('LOGIN')}>
                  {text('login')}
                </Button>
              </Box>
              <Box flex={isLandscape ? 1 : undefined}>
                <Button variant="secondary" size="lg" onPress={() => setViewState('SIGNUP')}>
                  {text('create_profile')}
                </Button>
              </Box>
            </Box>
            <Link variant="secondary" size="sm" alignSelf="center" marginTop={2} onPress={() => setViewState('SKIP')}>
              {text('continue_without_login')}
            </Link>
          </>
        }
      >
        <Heading variant="xl-display" isScreenTitle>
          {text('welcome_header')}
        </Heading>
        <Text variant="sm">{text('welcome_text')}</Text>
      </OnboardingFrame>
      <LoginDrawer
        isVisible={viewState !== undefined}
        viewState={viewState}
        setViewState={setViewState}
        onClose={() => setViewState(undefined)}
        navigation={navigation}
      />
    </>
  );
}
