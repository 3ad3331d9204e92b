import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import type { Leg } from '../legs/Leg';
import { getDisplayTextOfLegMode } from '../legs/modalityTexts';
import { TimeAndStopInfo } from './TimeAndStopInfo';
import { TravelPlannerCard } from './TravelPlannerCard';

const TIMEZONE = 'Europe/Oslo';

/** Tells of a leg only when it is. */
export function UnknownLegCard({ leg }: { leg: Pick<Leg, 'mode' | 'departureScheduled' | 'arrivalScheduled'> }) {
  const { colors } = useTheme();
  const name = getDisplayTextOfLegMode(leg.mode);
  return (
    <TravelPlannerCard accentColor={colors.darkGrey}>
      <Box gap={2}>
        <TimeAndStopInfo scheduledTime={leg.departureScheduled} timezone={TIMEZONE} displayName={name} />
        <TimeAndStopInfo scheduledTime={leg.arrivalScheduled} timezone={TIMEZONE} displayName={name} />
      </Box>
    </TravelPlannerCard>
  );
}
