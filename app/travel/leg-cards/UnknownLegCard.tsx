import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import type { Leg } from '../legs/Leg';
import { getDisplayTextOfLegMode } from '../legs/modalityTexts';
import { TimeAndStopInfo } from './TimeAndStopInfo';
import { TravelPlannerCard } from './TravelPlannerCard';

const TIMEZONE = 'Europe/Oslo';

interface UnknownLegCardProps {
  leg: Pick<Leg, 'mode' | 'departureScheduled' | 'arrivalScheduled'>;
  /** More about the leg, shown below its times. */
  children?: ReactNode;
}

/** An unknown kind of leg, of which only the times are shown. */
export function UnknownLegCard({ leg, children }: UnknownLegCardProps) {
  const { colors } = useTheme();
  const name = getDisplayTextOfLegMode(leg.mode);
  return (
    <TravelPlannerCard accentColor={colors.darkGrey}>
      <Box gap={2}>
        <TimeAndStopInfo scheduledTime={leg.departureScheduled} timezone={TIMEZONE} displayName={name} />
        <TimeAndStopInfo scheduledTime={leg.arrivalScheduled} timezone={TIMEZONE} displayName={name} />
      </Box>
      {children}
    </TravelPlannerCard>
  );
}
