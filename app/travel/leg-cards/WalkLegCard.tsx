import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { renderDuration } from '../../core/formatting/durations';
import { DropdownRightFill18Icon, MapFill18Icon, WalkFill18Icon } from '../../design-system/icons';
import type { WalkLeg } from '../legs/Leg';
import { legCardTexts } from './legCardTexts';
import { WalkOrBikeLegCard } from './WalkOrBikeLegCard';

const analyticsEvents = createAnalyticsEvents('TPID_WALK_LEG_PRESS');

interface WalkLegCardProps {
  leg: WalkLeg;
  onWalkLegSelected: () => void;
}

export const WalkLegCard = ({ leg, onWalkLegSelected }: WalkLegCardProps) => (
  <WalkOrBikeLegCard
    leg={leg}
    icon={<WalkFill18Icon />}
    description={legCardTexts('walk_from')(leg.from.displayName, renderDuration(leg.duration))}
    borderRadius={12}
    onPress={() => {
      onWalkLegSelected();
      analyticsEvents.TPID_WALK_LEG_PRESS();
    }}
  >
    <MapFill18Icon />
    <DropdownRightFill18Icon />
  </WalkOrBikeLegCard>
);
