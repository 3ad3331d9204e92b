import { CancellationStatus } from '../legs/CancellationStatus';
import type { PublicTransportLeg } from '../legs/Leg';
import { Submode } from '../legs/Submode';
import { VehiclePositionStatus } from '../legs/VehiclePositionStatusMessage';
import { favoriteTexts as text } from '../stations/favoriteTexts';
import { getFormattedTimeWithMomentTimezone as format } from './formatting/itineraryTimes';

interface VehicleStatus {
  /** Can be empty. */
  displayText: string;
  textStyle: {
    color: 'brightRed' | 'wood' | 'dimGrey' | 'primaryGreen';
    fontWeight: 'bold' | 'normal';
    textDecorationLine: 'line-through' | 'none';
  };
  /** Only of a delay: its display text is old times. */
  accessibilityLabel?: string;
}

const status = (displayText: string, color: VehicleStatus['textStyle']['color'] = 'dimGrey'): VehicleStatus => ({
  displayText,
  textStyle: { color, fontWeight: color === 'dimGrey' ? 'normal' : 'bold', textDecorationLine: 'none' },
});

/** What there is to say about how a vehicle runs; the worst news first. */
export function getVehicleStatus(
  leg: PublicTransportLeg,
  arrivalScheduled: string,
  isDelay: boolean,
  isItineraryCancelled: boolean,
): VehicleStatus {
  const { cancellationStatus, submode, vehiclePositionStatusMessage } = leg;
  if (cancellationStatus === CancellationStatus.FULLY_CANCELLED) return status(text('cancelled'), 'brightRed');
  if (cancellationStatus === CancellationStatus.PARTIALLY_CANCELLED || isItineraryCancelled) {
    return status(text('partially_cancelled'), 'wood');
  }
  if (submode === Submode.RAIL_REPLACEMENT_BUS) return status(text('rail_replacement_bus'));
  if (isDelay) return getOldTimes(format(leg.departureScheduled), format(arrivalScheduled));
  switch (vehiclePositionStatusMessage?.status) {
    case VehiclePositionStatus.ON_TIME:
      return status(text('on_time'), 'primaryGreen');
    case VehiclePositionStatus.REACHED:
      return status(text('arrived'));
    default:
      return status('');
  }
}

const getOldTimes = (departure: string, arrival: string): VehicleStatus => ({
  displayText: `${departure}-${arrival}`,
  textStyle: { color: 'dimGrey', fontWeight: 'normal', textDecorationLine: 'line-through' },
  accessibilityLabel:
    `${text('original')} ${text('departure')} ${text('at')} ${departure} ${text('with')}\n` +
    `${text('arrival')} ${text('at')} ${arrival}. `,
});
