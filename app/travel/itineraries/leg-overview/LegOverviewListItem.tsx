import type { OriginalLeg } from '../../legs/OriginalItinerary';
import { isPublicTransportOriginalLeg } from '../../legs/originalLegs';
import { getModeOrSubmode } from '../../legs/Submode';
import { Delimiter } from './Delimiter';
import { InfoTagWrapper } from './InfoTagWrapper';

interface LegOverviewListItemProps {
  leg: OriginalLeg;
  insertDelimiter: boolean;
}

/** The chip of a booked leg; legs without a vehicle have none. */
export const LegOverviewListItem = ({ leg, insertDelimiter }: LegOverviewListItemProps) =>
  isPublicTransportOriginalLeg(leg) ? (
    <>
      <InfoTagWrapper
        size="sm"
        mode={getModeOrSubmode(leg.mode, leg.subMode)}
        title={leg.line.name}
        operator={leg.operator}
        color={leg.line.colour}
      />
      {insertDelimiter && <Delimiter />}
    </>
  ) : null;

interface LegOverviewItemWithArrowProps {
  leg: OriginalLeg;
  index: number;
  numerOfLegs: number;
}

export const LegOverviewItemWithArrow = ({ leg, index, numerOfLegs }: LegOverviewItemWithArrowProps) => (
  <LegOverviewListItem leg={leg} insertDelimiter={index < numerOfLegs - 1} />
);
