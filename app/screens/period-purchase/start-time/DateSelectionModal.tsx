import moment, { type Moment } from 'moment-timezone';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DatePickerBottomModal } from '../../../components/fields/DatePickerBottomModal';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { DATEPICKER_MAXIUMUM_FUTURE_DAYS } from '../periodPurchaseRules';
import { DateSelectionSubHeader, type SelectionType } from './DateSelectionSubHeader';

const analyticsEvents = createAnalyticsEvents('START_TIME_CHANGED');

interface DateSelectionModalProps {
  selectedTime: Moment;
  onDatetimeChanged: (time: Moment) => void;
  originForTracking: string;
  isVisible: boolean;
  onClose: () => void;
}

/** Lets a ticket begin now or later. */
export function DateSelectionModal({
  selectedTime,
  onDatetimeChanged,
  originForTracking,
  isVisible,
  onClose,
}: DateSelectionModalProps) {
  const picker = useRef<DatePickerBottomModal>(null);
  const [selectionType, setSelectionType] = useState<SelectionType>('now');
  const now = moment();
  // The ticket after a one-year ticket starts later than the usual limit, so extend the wheel to that day.
  const last = moment.max(selectedTime.clone().endOf('day'), now.clone().add(DATEPICKER_MAXIUMUM_FUTURE_DAYS, 'days'));

  const beginWithSelected = useEffectEvent(() => setSelectionType(selectedTime.isAfter() ? 'later' : 'now'));
  // Each opening begins with the selected time.
  useEffect(() => beginWithSelected(), [isVisible]);

  const turnToNow = () => {
    setSelectionType('now');
    picker.current?.setCurrentDate(moment());
  };
  const confirm = (time: Moment) => {
    if (!time.isSame(selectedTime, 'minute')) {
      onDatetimeChanged(time.clone());
      analyticsEvents.START_TIME_CHANGED({ origin: originForTracking });
    }
    onClose();
  };

  return (
    <DatePickerBottomModal
      ref={picker}
      mode="datetime"
      isVisible={isVisible}
      onClose={onClose}
      onSubmit={confirm}
      onChange={(time) => (time.isAfter() ? setSelectionType('later') : turnToNow())}
      initialDate={selectedTime}
      minimumDate={now}
      maximumDate={last}
      hideHeader
      subHeaderContent={() => (
        <DateSelectionSubHeader
          selectionType={selectionType}
          onSetSelectionType={(type) => (type === 'now' ? turnToNow() : setSelectionType(type))}
        />
      )}
    />
  );
}
