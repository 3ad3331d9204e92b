import { renderDuration } from '../../core/formatting/durations';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { BicycleOutline24Icon } from '../../design-system/icons';
import type { BikeLeg } from '../legs/Leg';
import { OwnWayLegCard } from './OwnWayLegCard';

const text = createTextWithBundle({
  bike_from: {
    no: (stop: string, duration: string) => `Sykle fra ${stop} i ${duration}`,
    sv: (stop: string, duration: string) => `Cykla från ${stop} i ${duration}`,
    en: (stop: string, duration: string) => `Bicycle from ${stop} for ${duration}`,
  },
});

interface BikeLegCardProps {
  leg: BikeLeg;
  onBikeLegSelected: () => void;
}

export const BikeLegCard = ({ leg, onBikeLegSelected }: BikeLegCardProps) => (
  <OwnWayLegCard
    leg={leg}
    icon={<BicycleOutline24Icon />}
    description={text('bike_from')(leg.from.displayName, renderDuration(leg.duration))}
    borderRadius={4}
    onPress={onBikeLegSelected}
  />
);
