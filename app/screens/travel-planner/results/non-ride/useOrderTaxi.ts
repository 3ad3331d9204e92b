import type { Moment } from 'moment-timezone';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useLoginState } from '../../../../core/session/loginState';
import {
  type DepartureSelection,
  getMomentForDepartureSelection,
  isArriveBeforeSelection,
} from '../../../../travel/search/departureSelection';
import { navigateToTaxi } from '../../../../travel/taxi/navigateToTaxi';
import { type TaxiEntrance, useTaxiEntranceLastUsed } from '../../../../travel/taxi/useTaxiEntranceLastUsed';
import type { TaxiPitchItinerary } from './useTaxiPitchItinerary';

/** Opens the taxi order, filled in with the journey's addresses and time. */
export function useOrderTaxi(entrance: TaxiEntrance) {
  const navigation = useNavigation();
  const [{ isLoggedIn }] = useLoginState();
  const { setTaxiEntrance } = useTaxiEntranceLastUsed();
  return (taxi: TaxiPitchItinerary, departure: DepartureSelection) => {
    const { fromAddress, toAddress } = taxi;
    setTaxiEntrance(entrance);
    const route = fromAddress && toAddress ? { from: fromAddress, to: toAddress } : undefined;
    navigateToTaxi(navigation, false, isLoggedIn, undefined, route, getPickupTime(taxi, departure));
  };
}

/**
 * For an arrival time, the pickup is earlier by the length of the ride. If that is unknown, the traveller chooses a
 * time.
 */
function getPickupTime(
  { estimatedDurationInSeconds: seconds }: TaxiPitchItinerary,
  departure: DepartureSelection,
): Moment | undefined {
  const time = getMomentForDepartureSelection(departure);
  if (!isArriveBeforeSelection(departure)) return time;
  return seconds ? time.clone().subtract(seconds, 'seconds') : undefined;
}
