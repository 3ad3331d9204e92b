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

/** Opens the taxi order with what is known of the journey. */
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

/** Whoever is to be there in time is picked up before. When nobody knows how long it takes, the traveller says when. */
function getPickupTime(
  { estimatedDurationInSeconds: seconds }: TaxiPitchItinerary,
  departure: DepartureSelection,
): Moment | undefined {
  const time = getMomentForDepartureSelection(departure);
  if (!isArriveBeforeSelection(departure)) return time;
  return seconds ? time.clone().subtract(seconds, 'seconds') : undefined;
}
