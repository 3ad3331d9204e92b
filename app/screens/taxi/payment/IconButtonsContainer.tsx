import type { Moment } from 'moment-timezone';
import type { StyleProp, ViewStyle } from 'react-native';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { CalendarOutline24Icon, TaxiOutline24Icon, WorkOutline24Icon } from '../../../design-system/icons';
import type { TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { IconArrowButton } from '../parts/IconArrowButton';
import { addToCalendar } from '../summary/addToCalendar';
import { taxiTexts } from '../taxiTexts';
import type { ActiveTaxiTrip } from '../tracking/activeTaxiTrip';
import { taxiPaymentTexts } from './taxiPaymentTexts';

const events = createAnalyticsEvents('TAXI_GO_TO_TRACKING_SCREEN');

interface IconButtonsContainerProps {
  onPressSummaryButton: () => void;
  isPrebooking: boolean;
  route: TaxiRoute;
  pickUpTime: Moment;
  offer: TaxiOffer;
  /** Undefined while the ride's id is unknown. */
  trip: ActiveTaxiTrip | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Actions for an ordered taxi. */
export function IconButtonsContainer(props: IconButtonsContainerProps) {
  const { onPressSummaryButton, isPrebooking, route, pickUpTime, offer, trip, style } = props;
  const navigation = useNavigation();
  const track = () => {
    events.TAXI_GO_TO_TRACKING_SCREEN();
    navigation.navigate(MainAppRoute.TAXI_STACK, {
      screen: TaxiStackRoute.TAXI_TRACKING,
      params: { activeTrip: trip },
    });
  };
  return (
    <Box style={style}>
      {isPrebooking ? (
        <IconArrowButton
          text={taxiTexts('add_to_calendar_button')}
          icon={<CalendarOutline24Icon />}
          onPress={() => addToCalendar({ companyName: offer.companyDetails.name, pickUpTime, route })}
        />
      ) : null}
      {!isPrebooking && trip ? (
        <IconArrowButton text={taxiTexts('track_booking_in_map')} icon={<TaxiOutline24Icon />} onPress={track} />
      ) : null}
      <IconArrowButton
        text={taxiPaymentTexts('see_summary_of_order')}
        icon={<WorkOutline24Icon />}
        addBottomSeparator
        onPress={onPressSummaryButton}
      />
    </Box>
  );
}
