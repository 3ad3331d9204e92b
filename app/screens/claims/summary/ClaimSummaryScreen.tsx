import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { ClaimFrame } from '../ClaimFrame';
import { useIsPastDoublePress } from '../useIsPastDoublePress';
import { AboutJourney } from './AboutJourney';
import { ContactAndAccount } from './ContactAndAccount';
import { Description } from './Description';
import { Documentation } from './Documentation';
import { JourneyDescription } from './JourneyDescription';
import { summaryTexts as text } from './summaryTexts';

export function ClaimSummaryScreen() {
  const navigation = useNavigation();
  // The previous button was in the same place. A double press must not send the claim.
  const takesPresses = useIsPastDoublePress();
  return (
    <ClaimFrame
      button={{
        variant: 'primary',
        onPress: () => navigation.navigate(Route.SUBMITTING_APPLICATION_SCREEN),
        style: { pointerEvents: takesPresses ? 'auto' : 'none' },
        children: text('submit_application'),
      }}
    >
      <Box gap={3}>
        <Box gap={1}>
          <Heading isScreenTitle variant="xl-display" fontWeight="bold" textAlign="center">
            {text('page_title')}
          </Heading>
          <Text variant="md" textAlign="center">
            {text('explanation')}
          </Text>
        </Box>
        <JourneyDescription />
        <AboutJourney />
        <Documentation />
        <Description />
        <ContactAndAccount />
      </Box>
    </ClaimFrame>
  );
}
