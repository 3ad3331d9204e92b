import type { Moment } from 'moment-timezone';
import { useId } from 'react';
import { RemoteDataBoundary } from '../../../components/RemoteDataBoundary';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { OfferListContent } from './OfferListContent';
import { OfferListLoader } from './OfferListLoader';
import { OffersError } from './OffersError';
import { getOffersKey } from './useFetchTaxiOffers';

interface OffersListProps {
  pickUpAddress: TaxiAddress;
  dropOffAddress: TaxiAddress;
  pickupTime: Moment;
  onPress: (offer: TaxiOffer) => void;
}

/** The offers, or why there are none. */
export function OffersList(props: OffersListProps) {
  const navigation = useNavigation();
  const visit = useId();
  const route = { from: props.pickUpAddress, to: props.dropOffAddress };
  const handleChangeSearchButtonPressed = () =>
    navigation.navigate(MainAppRoute.TAXI_STACK, {
      screen: TaxiStackRoute.TAXI_SELECTION_SCREEN,
      params: { route },
      pop: true,
    });
  return (
    <RemoteDataBoundary
      dataKey={getOffersKey(visit, route, props.pickupTime)}
      waiting={<OfferListLoader />}
      failed={<OffersError onChangeSearch={handleChangeSearchButtonPressed} />}
    >
      <OfferListContent {...props} visit={visit} onChangeSearch={handleChangeSearchButtonPressed} />
    </RemoteDataBoundary>
  );
}
