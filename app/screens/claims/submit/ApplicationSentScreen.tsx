import { useIsLandscape } from '../../../components/layout/useOrientation';
import { FadeIn } from '../../../components/motion/FadeIn';
import { SlideIn } from '../../../components/motion/SlideIn';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { ClaimFrame } from '../ClaimFrame';
import { ClaimSentIllustration } from './ClaimSentIllustration';

const applicationSentTexts = createTextWithBundle({
  application_sent: { no: 'Saken er sendt inn!', sv: 'Ärendet har skickats in!', en: 'The application has been sent!' },
  your_case_number: { no: 'Saksnummeret ditt er', sv: 'Ditt ärendenummer är', en: 'Your case number is' },
  explanation: {
    no: 'Du får en e-post som bekrefter at vi har mottatt saken. Vi behandler den så snart vi kan. Du får svar fra oss enten du har krav på kompensasjon eller ikke.',
    sv: 'Du får ett e-postmeddelande som bekräftar att vi har tagit emot ärendet. Vi behandlar det så snart vi kan. Du får svar från oss oavsett om du har rätt till ersättning eller inte.',
    en: 'You will receive an email confirming receipt of your claim. We will process your claim as soon as possible. You will receive a response from us regardless of whether you are entitled to compensation or not.',
  },
  done: { no: 'Ferdig', sv: 'Klar', en: 'Finish' },
});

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
        children: applicationSentTexts('done'),
      }}
    >
      <FadeIn delay={DELAY}>
        <SlideIn direction="vertical" inverse delay={DELAY} overshootClamping>
          <Box alignItems="center" gap={3}>
            <ClaimSentIllustration width={isLandscape ? '10%' : '50%'} />
            <Heading isScreenTitle variant="xl-display" fontWeight="bold" textAlign="center">
              {applicationSentTexts('application_sent')}
            </Heading>
            {caseNumber ? (
              <Text variant="md" fontWeight="bold" textAlign="center">
                {`${applicationSentTexts('your_case_number')} ${caseNumber}`}
              </Text>
            ) : null}
            <Text variant="md" textAlign="center">
              {applicationSentTexts('explanation')}
            </Text>
          </Box>
        </SlideIn>
      </FadeIn>
    </ClaimFrame>
  );
}
