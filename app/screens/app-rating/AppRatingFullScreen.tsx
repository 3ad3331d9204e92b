import { colors } from '../../components/colors';
import { LightStatusBar } from '../../components/layout/LightStatusBar';
import { Page } from '../../components/layout/Page';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { CloseButton } from '../../design-system/CloseButton';
import { Heading } from '../../design-system/Heading';
import { SafeAreaBox } from '../../design-system/SafeAreaBox';
import { Text } from '../../design-system/Text';
import { appRatingTexts as text } from './appRatingTexts';
import { getStoreName } from './getStoreName';
import { RatingAnimation } from './RatingAnimation';

interface AppRatingFullScreenProps {
  header?: string | undefined;
  text?: string | undefined;
  handleCloseButtonOnPress: () => void;
  handleRateAppOnPress: () => void;
}

export const AppRatingFullScreen = ({
  header,
  text: question,
  handleCloseButtonOnPress,
  handleRateAppOnPress,
}: AppRatingFullScreenProps) => (
  <Box flex={1} style={{ backgroundColor: colors.darkGreenContrast }}>
    <SafeAreaBox flex={1}>
      <LightStatusBar />
      <Box alignItems="flex-end" padding={2}>
        <CloseButton size="sm" color="white" onPress={handleCloseButtonOnPress} />
      </Box>
      <Page backgroundColor="transparent" alignItems="center" justifyContent="center" gap={4} padding={4}>
        <RatingAnimation />
        {header ? (
          <Heading variant="lg" fontWeight="bold" color="white" textAlign="center">
            {header}
          </Heading>
        ) : null}
        <Text variant="xl-display" fontWeight="bold" color="white" textAlign="center" isScreenTitle>
          {question ?? text('do_you_want_to_rate')(getStoreName())}
        </Text>
        <Box flexDirection="row" flexWrap="wrap" justifyContent="space-evenly" gap={2} width="90%">
          <Button variant="secondary" size="lg" onPress={handleCloseButtonOnPress}>
            {text('no_thanks')}
          </Button>
          <Button variant="primary" size="lg" colorMode="dark" onPress={handleRateAppOnPress}>
            {text('would_love_to')}
          </Button>
        </Box>
      </Page>
    </SafeAreaBox>
  </Box>
);
