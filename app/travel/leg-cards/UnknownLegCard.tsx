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
  /** What else is known of it. */
  children?: ReactNode;
}

/** Tells of a leg only when it is. */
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
