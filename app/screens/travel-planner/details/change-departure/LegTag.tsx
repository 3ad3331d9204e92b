import { TravelTagWrapper } from '../../../../components/TravelTagWrapper';
import type { PublicTransportLeg } from '../../../../core/travel/Leg';
import { getCancellationStatus } from '../../../../core/travel/legPredicates';
import { Submode } from '../../../../core/travel/Submode';

export const LegTag = ({ leg }: { leg: PublicTransportLeg }) => (
  <TravelTagWrapper
    size="sm"
    mode={leg.submode === Submode.NONE ? leg.mode : leg.submode}
    title={leg.line.name}
    operator={leg.operator}
    color={leg.line.colour}
    cancellationStatus={getCancellationStatus(leg)}
  >
    {leg.line.serviceDestination}
  </TravelTagWrapper>
);
