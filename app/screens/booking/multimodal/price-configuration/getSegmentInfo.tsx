import type { ReactElement } from 'react';
import type { BookedStopPlace, OriginalLeg } from '../../../../travel/legs/OriginalItinerary';
import { getFirstAndLastLeg, isPublicTransportOriginalLeg } from '../../../../travel/legs/originalLegs';
import { TransportModeIcon } from '../../../../travel/legs/TransportModeIcon';
import { KolumbusLogo } from '../../../../travel/operators/KolumbusLogo';
import { VovavLogo } from '../../../../travel/operators/VovavLogo';
import { getLegsFromLegIds } from '../../../../travel/orders/segments';

interface SegmentInfo {
  from?: BookedStopPlace | undefined;
  to?: BookedStopPlace | undefined;
  segmentIcon?: ReactElement | undefined;
}

/** The first and last stop of a segment, and the logo or icon for its first leg. */
export function getSegmentInfo(legIds: string[], legs: OriginalLeg[]): SegmentInfo {
  const { first, last } = getFirstAndLastLeg(getLegsFromLegIds(legIds, legs));
  return {
    from: first && isPublicTransportOriginalLeg(first) ? first.from : undefined,
    to: last && isPublicTransportOriginalLeg(last) ? last.to : undefined,
    segmentIcon: first && getSegmentIcon(first),
  };
}

function getSegmentIcon(leg: OriginalLeg): ReactElement {
  const authority = isPublicTransportOriginalLeg(leg) ? leg.authority?.id : undefined;
  if (authority?.includes('RUT')) return <VovavLogo />;
  return authority?.includes('KOL') ? <KolumbusLogo /> : <TransportModeIcon mode={leg.mode} />;
}
