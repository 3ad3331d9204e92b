import type { ColorName } from '../../design-system/theme';
import { CancellationStatus } from '../legs/CancellationStatus';
import type { PublicTransportLeg } from '../legs/Leg';
import { getCancellationStatus, isFullyCancelledLeg } from '../legs/legPredicates';
import { Submode } from '../legs/Submode';
import { VehiclePositionStatus } from '../legs/VehiclePositionStatusMessage';
import { getFormattedTimeWithMomentTimezone } from './formatting/itineraryTimes';
import { vehicleStatusTexts as text } from './vehicleStatusTexts';

interface VehicleStatus {
  displayText: string;
  textStyle: { color: ColorName; fontWeight: 'bold' | 'normal'; textDecorationLine: 'line-through' | 'none' };
  /** Only needed where screen readers can't make sense of the text alone. */
  accessibilityLabel?: string;
}

const show = (displayText: string, color: ColorName = 'dimGrey', fontWeight: 'bold' | 'normal' = 'normal') => ({
  displayText,
  textStyle: { color, fontWeight, textDecorationLine: 'none' as const },
});

/** A few words on whether a ride is on time; for a late one, the scheduled time as well. */
export function getVehicleStatus(
  leg: PublicTransportLeg,
  arrivalScheduled: string,
  isDelayed: boolean,
  isItineraryCancelled: boolean,
): VehicleStatus {
  if (isFullyCancelledLeg(leg)) return show(text('cancelled'), 'brightRed', 'bold');
  if (isItineraryCancelled || getCancellationStatus(leg) === CancellationStatus.PARTIALLY_CANCELLED) {
    return show(text('partially_cancelled'), 'wood', 'bold');
  }
  if (leg.submode === Submode.RAIL_REPLACEMENT_BUS) return show(text('rail_replacement_bus'));
  if (isDelayed) return showTimetable(leg.departureScheduled, arrivalScheduled);
  switch (leg.vehiclePositionStatusMessage?.status) {
    case VehiclePositionStatus.ON_TIME:
      return show(text('on_time'), 'primaryGreen', 'bold');
    case VehiclePositionStatus.REACHED:
      return show(text('arrived'));
    default:
      return show('');
  }
}

function showTimetable(departureScheduled: string, arrivalScheduled: string): VehicleStatus {
  const [departure, arrival] = [departureScheduled, arrivalScheduled].map(getFormattedTimeWithMomentTimezone);
  const [original, at] = [text('original'), text('at')];
  return {
    displayText: `${departure}-${arrival}`,
    textStyle: { color: 'dimGrey', fontWeight: 'normal', textDecorationLine: 'line-through' },
    accessibilityLabel: `${original} ${text('departure')} ${at} ${departure} ${text('with')}\n${text('arrival')} ${at} ${arrival}. `,
  };
}
