import { Delimiter } from '../../../../travel/itineraries/leg-overview/Delimiter';
import { InfoTagWrapper } from '../../../../travel/itineraries/leg-overview/InfoTagWrapper';
import type { OriginalLeg } from '../../../../travel/legs/OriginalItinerary';
import { isPublicTransportOriginalLeg } from '../../../../travel/legs/originalLegs';
import { getModeOrSubmode } from '../../../../travel/legs/Submode';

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
