import { renderDuration } from '../../core/formatting/durations';
import { BicycleOutline24Icon } from '../../design-system/icons';
import type { BikeLeg } from '../legs/Leg';
import { legCardTexts } from './legCardTexts';
import { WalkOrBikeLegCard } from './WalkOrBikeLegCard';

interface BikeLegCardProps {
  leg: BikeLeg;
  onBikeLegSelected: () => void;
}

export const BikeLegCard = ({ leg, onBikeLegSelected }: BikeLegCardProps) => (
  <WalkOrBikeLegCard
    leg={leg}
    icon={<BicycleOutline24Icon />}
    description={legCardTexts('bike_from')(leg.from.displayName, renderDuration(leg.duration))}
    borderRadius={4}
    onPress={onBikeLegSelected}
  />
);
