import { useState } from 'react';
import { GreyLine } from '../../../../components/layout/GreyLine';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { DropdownDownFill24Icon, DropdownUpFill24Icon } from '../../../../design-system/icons';
import { getDurationString } from '../../../../travel/itineraries/formatting/itineraryTimes';
import type { OriginalItinerary } from '../../../../travel/legs/OriginalItinerary';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { getPublicTransportLeg } from '../../../../travel/orders/segments';
import {
  getDateForItinerary,
  getDepartureAndArrivalTimeFromItinerary,
  getFromAndToStationFromItinerary,
  getNumberOfTransfersString,
  getPartyOnRides,
  getPassengerAndAddonText,
} from '../../bookingLabels';
import { JourneyPrice, TotalPrice, TravelSummary } from '../../summary/TravelSummary';
import { bookingStackTexts } from '../bookingStackTexts';
import { useOffersState } from '../state/offersState';
import { getFromToTextFromLegIds, getSortedOrderItemsByLegIds } from '../state/orderItems';
import { usePriceOfJourney } from '../state/shownPrice';
import { ProductLinesForJourney } from './ProductLines';
import { TravelDetails } from './TravelDetails';

interface OrderSummaryContentProps {
  itinerary: OriginalItinerary;
  order: BookingDetails;
  showPriceDetails: boolean;
  isOutboundJourney: boolean;
  isRoundTrip: boolean;
  totalPrice: string | undefined;
}

/** One direction of an order, with what its price is made of. */
export function OrderSummaryContent({
  itinerary,
  order,
  showPriceDetails,
  isOutboundJourney,
  isRoundTrip,
  totalPrice,
}: OrderSummaryContentProps) {
  const { party } = useOffersState();
  const [isOpen, setIsOpen] = useState(false);
  const legs = getPublicTransportLeg(itinerary);
  const ids = legs.map(({ id }) => id);
  const groups = getSortedOrderItemsByLegIds(order).filter(({ legIds }) => legIds.every((id) => ids.includes(id)));
  const price = usePriceOfJourney(isOutboundJourney ? 0 : 1, groups);
  const { addons } = getPartyOnRides(party, legs);
  const { days, hours, minutes } = itinerary.totalDuration;
  return (
    <>
      <TravelSummary
        fromAndTo={getFromAndToStationFromItinerary(itinerary)}
        date={getDateForItinerary(itinerary)}
        time={getDepartureAndArrivalTimeFromItinerary(itinerary)}
        duration={getDurationString(days, hours, minutes)}
        numberOfTransfers={getNumberOfTransfersString(itinerary)}
        passengers={getPassengerAndAddonText(order, addons, party.passengers.length)}
      />
      <Box>
        <Button
          variant="ghost"
          size="sm"
          style={{ alignSelf: 'flex-start' }}
          rightIcon={isOpen ? <DropdownUpFill24Icon /> : <DropdownDownFill24Icon />}
          accessibilityState={{ expanded: isOpen }}
          onPress={() => setIsOpen(!isOpen)}
        >
          {bookingStackTexts('travel_details')}
        </Button>
        <TravelDetails itinerary={itinerary} showTravelDetails={isOpen} />
      </Box>
      {showPriceDetails ? <GreyLine /> : null}
      {showPriceDetails
        ? groups.map(({ legIds, orderItems }) => (
            <ProductLinesForJourney
              key={legIds.join()}
              fromToText={getFromToTextFromLegIds(legs, legIds)}
              orderItems={orderItems}
              order={order}
            />
          ))
        : null}
      {isRoundTrip ? <JourneyPrice price={price} isOutboundJourney={isOutboundJourney} /> : null}
      <TotalPrice price={totalPrice} />
    </>
  );
}
