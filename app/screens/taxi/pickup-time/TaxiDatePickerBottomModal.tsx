import moment from 'moment-timezone';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Column } from '../../../components/layout/Column';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { DateTimeContainer } from './DateTimeContainer';
import { PickupTimeBottomModal } from './PickupTimeBottomModal';

const events = createAnalyticsEvents('TAXI_CONFIRM_TRAVEL_NOW');

interface TaxiDatePickerBottomModalProps {
  showDatePicker: boolean;
  /** Of this whole sheet. */
  setShowTimeDatePicker: (isShown: boolean) => void;
  setShowDatePicker: (isShown: boolean) => void;
}

/** The sheet that asks when the taxi is to come. */
export function TaxiDatePickerBottomModal({
  showDatePicker,
  setShowTimeDatePicker,
  setShowDatePicker,
}: TaxiDatePickerBottomModalProps) {
  const { bottom } = useSafeAreaInsets();
  const { pickUpTime, setPickUpTime } = useTaxiContext();
  const travelNow = () => {
    events.TAXI_CONFIRM_TRAVEL_NOW();
    setShowTimeDatePicker(false);
    setPickUpTime(moment());
  };
  const closeBoth = () => {
    setShowDatePicker(false);
    setShowTimeDatePicker(false);
  };
  return (
    <Box
      backgroundColor="white"
      borderTopLeftRadius="lg"
      borderTopRightRadius="lg"
      flexShrink={1}
      {...getBoxShadow('lg')}
      style={{ paddingBottom: bottom }}
    >
      <ScrollView style={{ flexGrow: 0 }}>
        <Column padding={3}>
          {showDatePicker ? (
            <PickupTimeBottomModal defaultPickupTime={pickUpTime} toggleDatepicker={closeBoth} />
          ) : (
            <DateTimeContainer
              pickUpTime={pickUpTime}
              handleTravelNowPressed={travelNow}
              handleTravelLaterPressed={() => setShowDatePicker(true)}
            />
          )}
        </Column>
      </ScrollView>
    </Box>
  );
}
