import type { PublicTransportLeg } from '../../legs/Leg';
import { getModeOrSubmode } from '../../legs/Submode';
import { InfoTagWrapper } from './InfoTagWrapper';

export const LegTag = ({ leg: { mode, submode, line, operator } }: { leg: PublicTransportLeg }) => (
  <InfoTagWrapper
    size="sm"
    mode={getModeOrSubmode(mode, submode)}
    title={line.name}
    operator={operator}
    color={line.colour}
  >
    {line.serviceDestination}
  </InfoTagWrapper>
);
