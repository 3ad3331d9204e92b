import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { useTheme } from '../../../design-system/OrbelProvider';
import { getDepartureAndArrivalInfo } from '../../itineraries/getDepartureAndArrivalInfo';
import { getVehicleStatus } from '../../itineraries/getVehicleStatus';
import { vehicleStatusTexts } from '../../itineraries/vehicleStatusTexts';
import { isCancelled } from '../../legs/itineraryPredicates';
import type { Leg, PublicTransportLeg } from '../../legs/Leg';
import { getCancellationStatus, isFullyCancelledLeg } from '../../legs/legPredicates';
import { VehiclePositionStatus } from '../../legs/VehiclePositionStatusMessage';
import { CancellationMessage } from '../CancellationMessage';
import { isAnyLegTavoTrain } from './isAnyLegTavoTrain';
import { SituationMessageMapButton } from './SituationMessageMapButton';
import { VehiclePositionMessage } from './VehiclePositionMessage';

export interface LivePositionProps {
  leg: PublicTransportLeg;
  /** The whole journey: the map shows all of it. */
  itinerary: { legs: Leg[] };
  navigateToMap: () => void;
  /** Whether the journey is over: live positions and seat estimates then mean nothing. */
  isOver?: boolean;
}

/** The vehicle's live position, or that it is cancelled. */
export function LivePosition({ leg, itinerary, navigateToMap, isOver = false }: LivePositionProps) {
  const { spacing } = useTheme();
  const hasLiveMap = useFeatureFlag('show-live-map');
  const hasPositionButton = useFeatureFlag('show-train-position-button');
  const status = isOver ? undefined : leg.vehiclePositionStatusMessage;
  const hasMapButton = hasLiveMap && hasPositionButton && isAnyLegTavoTrain(itinerary.legs);
  return (
    <>
      {status && hasMapButton ? null : <CancellationMessage status={getCancellationStatus(leg)} />}
      {hasMapButton ? (
        <SituationMessageMapButton status={status} message={getMessage(leg, itinerary)} navigateToMap={navigateToMap} />
      ) : (
        <VehiclePositionMessage status={status} style={{ marginTop: spacing[2] }} />
      )}
    </>
  );
}

/** Every leg says "delayed" if the journey starts or ends late, but a cancelled train never does. */
function getMessage(leg: PublicTransportLeg, itinerary: { legs: Leg[] }): string {
  const { arrivalScheduled, isDelay } = getDepartureAndArrivalInfo(itinerary);
  const isLate = isDelay || leg.vehiclePositionStatusMessage?.status === VehiclePositionStatus.DELAYED;
  if (isLate && !isFullyCancelledLeg(leg)) return vehicleStatusTexts('delayed');
  return getVehicleStatus(leg, arrivalScheduled, isDelay, isCancelled(itinerary)).displayText;
}
