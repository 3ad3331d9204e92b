import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { ErrorIllustration } from '../../../images/resultIllustrations';
import { moveHereTexts } from './moveHereTexts';

/** The text in the dialog about moving a ticket. */
export const MoveMessage = ({ heading, message }: { heading: string; message?: string }) => (
  <>
    <Text variant="lg" fontWeight="bold" textAlign="center" marginTop={1} accessibilityRole="header">
      {heading}
    </Text>
    {message ? (
      <Text variant="sm" textAlign="center" marginTop={1}>
        {message}
      </Text>
    ) : null}
  </>
);

/** Why a ticket couldn't be moved, or that the result isn't known yet. */
export const MoveFailure = ({ message, isUnclear = false }: { message: string; isUnclear?: boolean | undefined }) => (
  <Box alignItems="center" accessibilityLiveRegion="polite">
    {isUnclear ? null : <ErrorIllustration width="36%" />}
    <MoveMessage
      heading={moveHereTexts(isUnclear ? 'move_unclear_title' : 'transfer_trip_failed_title')}
      message={message}
    />
  </Box>
);
