import { useIsLandscape } from '../../../components/layout/useOrientation';
import { FadeIn } from '../../../components/motion/FadeIn';
import { SlideIn } from '../../../components/motion/SlideIn';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { ClaimFrame } from '../ClaimFrame';
import { ClaimSentIllustration } from './ClaimSentIllustration';
import { submissionTexts } from './submissionTexts';

const DELAY = 200;

export function ApplicationSentScreen() {
  const navigation = useNavigation();
  const { caseNumber } = useRouteParams<{ caseNumber: string }>();
  const isLandscape = useIsLandscape();
  return (
    <ClaimFrame
      hideBackButton
      button={{
        size: 'lg',
        onPress: () => navigationToPreviousStack(navigation),
        children: submissionTexts('done'),
      }}
    >
      <FadeIn delay={DELAY}>
        <SlideIn direction="vertical" inverse delay={DELAY} overshootClamping>
          <Box alignItems="center" gap={3}>
            <ClaimSentIllustration width={isLandscape ? '10%' : '50%'} />
            <Heading isScreenTitle variant="xl-display" fontWeight="bold" textAlign="center">
              {submissionTexts('application_sent')}
            </Heading>
            {caseNumber ? (
              <Text variant="md" fontWeight="bold" textAlign="center">
                {`${submissionTexts('your_case_number')} ${caseNumber}`}
              </Text>
            ) : null}
            <Text variant="md" textAlign="center">
              {submissionTexts('explanation')}
            </Text>
          </Box>
        </SlideIn>
      </FadeIn>
    </ClaimFrame>
  );
}
