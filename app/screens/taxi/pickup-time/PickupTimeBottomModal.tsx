import moment, { type Moment } from 'moment-timezone';
import { useState } from 'react';
import { DatePicker } from '../../../components/fields/DatePicker';
import { useConfirmWheel } from '../../../components/fields/useConfirmWheel';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { pickupTimeTexts } from './pickupTimeTexts';
import { SHORTEST_WAIT } from './shortestWait';

const events = createAnalyticsEvents('TAXI_CONFIRM_TRAVEL_LATER');

interface PickupTimeBottomModalProps {
  defaultPickupTime: Moment | undefined;
  /** Called once a time is chosen. */
  toggleDatepicker: () => void;
}

const getEarliest = () => moment().add(SHORTEST_WAIT, 'minutes');

/** The wheel for a taxi up to a week ahead. */
export function PickupTimeBottomModal({ defaultPickupTime, toggleDatepicker }: PickupTimeBottomModalProps) {
  const { setPickUpTime } = useTaxiContext();
  const [selectedTime, setSelectedTime] = useState(() =>
    defaultPickupTime?.isAfter(getEarliest()) ? defaultPickupTime : getEarliest(),
  );
  const [isTooSoon, setIsTooSoon] = useState(false);
  useRedraw(30_000);
  // A time that the clock has overtaken moves on with it.
  const time = isTooSoon ? selectedTime : moment.max(selectedTime, getEarliest());
  const turn = (date: Date) => {
    const turned = moment(date);
    setIsTooSoon(turned.isBefore(getEarliest()));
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
        maximumDate={moment().add(7, 'days').toDate()}
      />
      <Button variant="primary" size="lg" onPress={confirm}>
        {pickupTimeTexts('confirmPickupTime')}
      </Button>
    </Box>
  );
}
