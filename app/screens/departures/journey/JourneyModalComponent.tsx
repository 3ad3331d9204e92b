import { renderDuration } from '../../../core/formatting/durations';
import { Box } from '../../../design-system/Box';
import { TimeFill18Icon, WalkFill18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { convertStringToFormattedTime } from '../../../travel/itineraries/formatting/itineraryTimes';
import { renderDistance } from '../../../travel/leg-cards/renderDistance';
import type { TransferLeg, WalkLeg } from '../../../travel/legs/Leg';
import { isWalkLeg } from '../../../travel/legs/legPredicates';
import { journeyModalTexts } from './journeyModalTexts';

/** A walk or a transfer, in one line. */
export const JourneyModalComponent = ({ leg }: { leg: WalkLeg | TransferLeg }) => (
  <Box flexDirection="row" alignItems="center" gap={1} paddingHorizontal={3} paddingTop={1}>
    {isWalkLeg(leg) ? <WalkFill18Icon /> : <TimeFill18Icon />}
    <Text variant="sm" flexShrink={1}>
      {isWalkLeg(leg) ? <WalkText leg={leg} /> : leg.transferMessage?.titleMarkdown}
    </Text>
  </Box>
);

const WalkText = ({ leg: { departureScheduled, from, duration, distanceInMetres } }: { leg: WalkLeg }) => (
  <>
    <Text fontWeight="bold">{convertStringToFormattedTime(departureScheduled, from.timezone)} </Text>
    {journeyModalTexts('walk_from')(from.displayName, renderDuration(duration))}
    {renderDistance(distanceInMetres)}
  </>
);
