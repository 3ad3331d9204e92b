import moment, { type Moment } from 'moment-timezone';
import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DatePicker } from '../../../components/fields/DatePicker';
import { useConfirmWheel } from '../../../components/fields/useConfirmWheel';
import { Column } from '../../../components/layout/Column';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { Heading } from '../../../design-system/Heading';
import { TaxiOutline30Icon, TimeOutline30Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import type { StyleProps } from '../../../design-system/styleProps';
import { Text } from '../../../design-system/Text';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { taxiRules } from '../taxiRules';
import { taxiTexts } from '../taxiTexts';
import { pickupTimeTexts } from './pickupTimeTexts';

const events = createAnalyticsEvents('TAXI_CONFIRM_TRAVEL_NOW', 'TAXI_CONFIRM_TRAVEL_LATER');

interface TaxiDatePickerBottomModalProps {
  showDatePicker: boolean;
  /** Shows or hides the whole sheet. */
  setShowTimeDatePicker: (isShown: boolean) => void;
  setShowDatePicker: (isShown: boolean) => void;
}

/** The sheet that asks for the pickup time. */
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

interface DateTimeContainerProps {
  pickUpTime: Moment | undefined;
  handleTravelNowPressed: () => void;
  handleTravelLaterPressed: () => void;
}

/** Now or later. */
export function DateTimeContainer({
  pickUpTime,
  handleTravelNowPressed,
  handleTravelLaterPressed,
}: DateTimeContainerProps) {
  useRerenderEvery(30_000);
  // Time has passed since the choice, so one minute is tolerated.
  const isLater = pickUpTime !== undefined && pickUpTime.diff(moment(), 'minutes', true) >= taxiRules.minutesAhead - 1;
  const later = isLater ? capitalizeFirstLetter(getFormattedDate(pickUpTime, DateFormat.WeekdayDateTime)) : undefined;
  return (
    <Box gap={2}>
      <Heading isScreenTitle variant="lg" fontWeight="bold" color="darkGrey">
        {pickupTimeTexts('when_do_you_want_to_travel')}
      </Heading>
      <WhenToTravelSelectorCard
        title={taxiTexts('travelNow')}
        icon={<TaxiOutline30Icon />}
        iconBackground="blonde"
        onPress={handleTravelNowPressed}
      />
      <WhenToTravelSelectorCard
        title={later ?? pickupTimeTexts('travelLater')}
        icon={<TimeOutline30Icon />}
        iconBackground="seaMist"
        onPress={handleTravelLaterPressed}
      />
    </Box>
  );
}

interface WhenToTravelSelectorCardProps {
  onPress: () => void;
  title: string;
  icon: ReactNode;
  iconBackground: StyleProps['backgroundColor'];
}

const WhenToTravelSelectorCard = ({ onPress, title, icon, iconBackground }: WhenToTravelSelectorCardProps) => (
  <Box flexDirection="row">
    <PressableCard variant="floating" accessibilityLabel={title} onPress={onPress} padding={2}>
      <Box flexDirection="row" alignItems="center" gap={2}>
        <Box borderRadius="xl" padding={1.5} backgroundColor={iconBackground}>
          {icon}
        </Box>
        <Text variant="md" fontWeight="bold" flexShrink={1}>
          {title}
        </Text>
      </Box>
    </PressableCard>
  </Box>
);

interface PickupTimeBottomModalProps {
  defaultPickupTime: Moment | undefined;
  /** Called after a time is chosen. */
  toggleDatepicker: () => void;
}

const getEarliest = () => moment().add(taxiRules.minutesAhead, 'minutes');

/** The date picker for booking a taxi ahead. */
export function PickupTimeBottomModal({ defaultPickupTime, toggleDatepicker }: PickupTimeBottomModalProps) {
  const { setPickUpTime } = useTaxiContext();
  const [selectedTime, setSelectedTime] = useState(() =>
    defaultPickupTime?.isAfter(getEarliest()) ? defaultPickupTime : getEarliest(),
  );
  const [isTooSoon, setIsTooSoon] = useState(false);
  useRerenderEvery(30_000);
  // If the selected time has become too early, it moves forward with the clock.
  const time = isTooSoon ? selectedTime : moment.max(selectedTime, getEarliest());
  const turn = (date: Date) => {
    const turned = moment(date);
    setIsTooSoon(turned.isBefore(getEarliest(), 'minute')); // compares minutes, because the picker has no seconds
    setSelectedTime(turned);
  };
  const confirm = useConfirmWheel(() => {
    events.TAXI_CONFIRM_TRAVEL_LATER();
    setPickUpTime(time);
    toggleDatepicker();
  });
  return (
    <Box gap={2}>
      <Heading isScreenTitle variant="lg" fontWeight="bold" color="darkGrey">
        {pickupTimeTexts('pickup_time_footer_header')}
      </Heading>
      {isTooSoon ? (
        <StaticMessageBox type="IMPORTANT_MESSAGE" markdown={pickupTimeTexts('preorder_explanation_text')} />
      ) : null}
      <DatePicker
        mode="datetime"
        date={time.toDate()}
        onChange={turn}
        minimumDate={getEarliest().toDate()}
        maximumDate={moment().add(taxiRules.daysAhead, 'days').toDate()}
      />
      <Button variant="primary" size="lg" onPress={confirm}>
        {pickupTimeTexts('confirmPickupTime')}
      </Button>
    </Box>
  );
}
