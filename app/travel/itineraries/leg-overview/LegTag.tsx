import type { PublicTransportLeg } from '../../legs/Leg';
import { Submode } from '../../legs/Submode';
import { InfoTagWrapper } from './InfoTagWrapper';

/** A replacement bus keeps its own colour: on the train's, its icon could hardly be seen. */
export function LegTag({ leg: { mode, submode, line, operator } }: { leg: PublicTransportLeg }) {
  const isReplacement = submode === Submode.RAIL_REPLACEMENT_BUS;
  return (
    <InfoTagWrapper
      size="sm"
      mode={isReplacement ? submode : mode}
      title={line.name}
      operator={operator}
      color={isReplacement ? undefined : line.colour}
    >
      {line.serviceDestination}
    </InfoTagWrapper>
  );
}
