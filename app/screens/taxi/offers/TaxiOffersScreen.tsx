import moment from 'moment-timezone';
import { NavigationTopBar } from '../../../components/layout/NavigationTopBar';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { getStreetAndNumber } from '../../../travel/taxi/TaxiAddress';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { OffersList } from './OffersList';

const events = createAnalyticsEvents('TAXI_GO_TO_PAYMENT');

export function TaxiOffersScreen() {
  const navigation = useNavigation();
  /** Changes when the chosen offer turned out to be expired, which fetches all prices again. */
  const { renewal } = useRouteParams<{ renewal: number }>();
  const { pickUpAddress, dropOffAddress, pickUpTime, resetState } = useTaxiContext();
  if (!pickUpAddress || !dropOffAddress || !pickUpTime) return null;

  const close = () => {
    resetState();
    navigationToPreviousStack(navigation);
  };
  const selectOffer = (offer: TaxiOffer) => {
    events.TAXI_GO_TO_PAYMENT();
    const route = { from: pickUpAddress, to: dropOffAddress };
    // If the chosen time has passed, the prices are for now.
    const params = { route, offer, pickUpTime: moment.max(pickUpTime, moment()) };
    navigation.navigate(TaxiStackRoute.TAXI_CONFIRMATION, params);
  };
  return (
    <Box flex={1} backgroundColor="white">
      <NavigationTopBar
        title={`${getStreetAndNumber(pickUpAddress)}-\n${getStreetAndNumber(dropOffAddress)}`}
        titleSize="sm"
        onClose={close}
      />
      <OffersList
        key={renewal}
        pickUpAddress={pickUpAddress}
        dropOffAddress={dropOffAddress}
        pickupTime={pickUpTime}
        onPress={selectOffer}
      />
    </Box>
  );
}
