import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { inKroner } from '../../../../core/formatting/moneyTexts';
import { useLoginState } from '../../../../core/session/loginState';
import { Button } from '../../../../design-system/Button';
import { TransportModeIcon } from '../../../../travel/legs/TransportModeIcon';
import { searchQueryState } from '../../../../travel/search/searchAtoms';
import { searchResultTexts } from '../searchResultTexts';
import { useOrderTaxi } from './useOrderTaxi';
import type { TaxiPitchItinerary } from './useTaxiPitchItinerary';

const analyticsEvents = createAnalyticsEvents(
  'TAXI_SHOW_TAXI_IN_TP_RESULTS',
  'TAXI_SHOW_TAXI_TP_TIME_ESTIMATE',
  'TAXI_SHOW_TAXI_TP_PRICE_ESTIMATE',
  'TAXI_OPEN_FROM_TP_RESULTS',
  'TAXI_OPEN_FROM_TP_TIME_ESTIMATE',
  'TAXI_OPEN_FROM_TP_PRICE_ESTIMATE',
);

function getTaxiLabel({ estimatedDurationInSeconds: seconds, priceFromInOre: ore }: TaxiPitchItinerary): string {
  if (seconds) return `Taxi ${Math.round(seconds / 60)}min`;
  return ore ? inKroner(String(Math.round(ore / 100))) : 'Taxi';
}

/** The taxi's travel time or, if that is unknown, its price. */
export function TaxiPitchItineraryButton({ itinerary }: { itinerary: TaxiPitchItinerary }) {
  const { showTaxiPitch, estimatedDurationInSeconds, priceFromInOre, fromAddress } = itinerary;
  const [{ isLoggedIn }] = useLoginState();
  const { departureSearchTime } = useAtomValue(searchQueryState).journeyState;
  const orderTaxi = useOrderTaxi('PILL');
  // Each pair of addresses counts as a new suggestion.
  useEffect(() => {
    if (isLoggedIn && showTaxiPitch) analyticsEvents.TAXI_SHOW_TAXI_IN_TP_RESULTS();
    if (estimatedDurationInSeconds) analyticsEvents.TAXI_SHOW_TAXI_TP_TIME_ESTIMATE();
    else if (priceFromInOre) analyticsEvents.TAXI_SHOW_TAXI_TP_PRICE_ESTIMATE();
  }, [fromAddress, estimatedDurationInSeconds, priceFromInOre, showTaxiPitch, isLoggedIn]);

  if (!showTaxiPitch) return null;
  const label = getTaxiLabel(itinerary);
  return (
    <Button
      variant="tertiary"
      size="sm"
      backgroundColor="white"
      leftIcon={<TransportModeIcon mode="TAXI" variant="outline" />}
      accessibilityLabel={`${searchResultTexts('taxi_button_accessibility_label')}, ${label}`}
      onPress={() => {
        analyticsEvents.TAXI_OPEN_FROM_TP_RESULTS();
        if (estimatedDurationInSeconds) analyticsEvents.TAXI_OPEN_FROM_TP_TIME_ESTIMATE();
        else if (priceFromInOre) analyticsEvents.TAXI_OPEN_FROM_TP_PRICE_ESTIMATE();
        orderTaxi(itinerary, departureSearchTime);
      }}
    >
      {label}
    </Button>
  );
}
