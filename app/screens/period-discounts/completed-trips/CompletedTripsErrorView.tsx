import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { ErrorIllustration } from '../../../images/resultIllustrations';
import { stepfareTexts as text } from '../stepfareTexts';

export const CompletedTripsErrorView = ({ errorMessage }: { errorMessage: string }) => (
  <Box alignItems="center" marginVertical={10} paddingHorizontal={3} gap={2} accessibilityLiveRegion="polite">
    <ErrorIllustration width="36%" />
    <Heading variant="lg" fontWeight="bold" textAlign="center">
      {text('completed_trips_error_header')}
    </Heading>
    <Text variant="sm" color="darkGrey" textAlign="center">
      {`${errorMessage} ${text('try_later')}`}
    </Text>
  </Box>
);
