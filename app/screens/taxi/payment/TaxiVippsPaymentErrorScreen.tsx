import moment from 'moment-timezone';
import { useState } from 'react';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Text } from '../../../design-system/Text';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { formatPhoneNumber } from '../order/phoneNumbers';
import { taxiTexts } from '../taxiTexts';
import { PhoneLink } from './PhoneLink';
import { taxiPaymentTexts } from './taxiPaymentTexts';
import { UnsuccessfulVippsPayment } from './UnsuccessfulVippsPayment';
import { useIgnoredBackButton } from './useIgnoredBackButton';

/** Shown when the company has no car for the ride after all. */
export function TaxiVippsPaymentErrorScreen() {
  const navigation = useNavigation();
  const { offer } = useRouteParams<{ offer: TaxiOffer }>();
  const [hasExpired] = useState(() => moment(offer?.timeOfExpiration).isBefore(moment()));
  useIgnoredBackButton();
  const handleExitTaxi = () => {
    forceReloadActiveTrips(); // if a taxi was ordered after all, the home screen shows it
    openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
  };
  return (
    <UnsuccessfulVippsPayment
      backgroundColor="lightGrey"
      header={taxiTexts('could_not_accept_trip_header')}
      buttonText={taxiPaymentTexts('could_not_accept_trip_button_text')}
      onPress={handleExitTaxi}
    >
      {hasExpired || !offer ? (
        <Text variant="sm" textAlign="center">
          {taxiPaymentTexts('offer_timed_out_text')}
        </Text>
      ) : (
        <CallTheCompany {...offer.companyDetails} />
      )}
    </UnsuccessfulVippsPayment>
  );
}

const CallTheCompany = ({ name, phoneNumber }: TaxiOffer['companyDetails']) => (
  <>
    <Text variant="sm" textAlign="center">
      {taxiTexts('could_not_accept_trip_body_one')}
    </Text>
    <Text variant="sm" textAlign="center" marginTop={1}>
      {taxiPaymentTexts('could_not_accept_trip_body_two')}
      <PhoneLink phoneNumber={phoneNumber}>{name}</PhoneLink>
      {taxiPaymentTexts('at_with_space')}
      <PhoneLink phoneNumber={phoneNumber}>{formatPhoneNumber(phoneNumber)}</PhoneLink>.
    </Text>
    <Text variant="sm" textAlign="center" marginTop={1}>
      {taxiPaymentTexts('could_not_accept_trip_body_three')}
    </Text>
  </>
);
