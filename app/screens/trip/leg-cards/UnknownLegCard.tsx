import type { Leg } from '../../../core/travel/Leg';
import { useTheme } from '../../../design-system/OrbelProvider';
import { getModalityText } from '../../travel-planner/formatting/modalityText';
import { TimeAndStopInfo } from './TimeAndStopInfo';
import { TravelPlannerCard } from './TravelPlannerCard';

const TIMEZONE = 'Europe/Oslo';

/** Tells of a leg only when it is. */
export function UnknownLegCard({ leg }: { leg: Leg }) {
  const { colors } = useTheme();
  const name = getModalityText(leg.mode) ?? '';
  return (
    <TravelPlannerCard accentColor={colors.darkGrey}>
      <TimeAndStopInfo scheduledTime={leg.departureScheduled} timezone={TIMEZONE} displayName={name} />
      <TimeAndStopInfo scheduledTime={leg.arrivalScheduled} timezone={TIMEZONE} displayName={name} />
    </TravelPlannerCard>
  );
}
