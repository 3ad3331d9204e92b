import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useLoginState } from '../../../../core/session/loginState';
import { type DepartureSelection, getMomentForDepartureSelection } from '../../../../travel/search/departureSelection';
import { navigateToTaxi } from '../../../taxi/entrance/navigateToTaxi';
import { type TaxiEntrance, useTaxiEntranceLastUsed } from '../../../taxi/entrance/useTaxiEntranceLastUsed';
import type { TaxiPitchItinerary } from '../../../taxi/pitch/useTaxiPitchItinerary';

/** Opens the taxi order with what is known of the journey. */
export function useOrderTaxi(entrance: TaxiEntrance) {
  const navigation = useNavigation();
  const [{ isLoggedIn }] = useLoginState();
  const { setTaxiEntrance } = useTaxiEntranceLastUsed();
  return ({ fromAddress, toAddress }: TaxiPitchItinerary, departure: DepartureSelection) => {
    setTaxiEntrance(entrance);
    const route = fromAddress && toAddress ? { from: fromAddress, to: toAddress } : undefined;
    navigateToTaxi(navigation, false, isLoggedIn, undefined, route, getMomentForDepartureSelection(departure));
  };
}
