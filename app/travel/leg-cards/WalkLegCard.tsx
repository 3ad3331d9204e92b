import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { renderDuration } from '../../core/formatting/durations';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { DropdownRightFill18Icon, MapFill18Icon, WalkFill18Icon } from '../../design-system/icons';
import type { WalkLeg } from '../legs/Leg';
import { OwnWayLegCard } from './OwnWayLegCard';

const analyticsEvents = createAnalyticsEvents('TPID_WALK_LEG_PRESS');

const text = createTextWithBundle({
  walk_from: {
    no: (stop: string, duration: string) => `Gå fra ${stop} i ${duration}`,
    sv: (stop: string, duration: string) => `Gå från ${stop} i ${duration}`,
    en: (stop: string, duration: string) => `Walk from ${stop} for ${duration}`,
  },
});

interface WalkLegCardProps {
  leg: WalkLeg;
  onWalkLegSelected: () => void;
}

export const WalkLegCard = ({ leg, onWalkLegSelected }: WalkLegCardProps) => (
  <OwnWayLegCard
    leg={leg}
    icon={<WalkFill18Icon />}
    description={text('walk_from')(leg.from.displayName, renderDuration(leg.duration))}
    borderRadius={12}
    onPress={() => {
      onWalkLegSelected();
      analyticsEvents.TPID_WALK_LEG_PRESS();
    }}
  >
    <MapFill18Icon />
    <DropdownRightFill18Icon />
  </OwnWayLegCard>
);
