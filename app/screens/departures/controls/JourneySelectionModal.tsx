import moment from 'moment-timezone';
import { useRef, useState } from 'react';
import { DatePickerBottomModal } from '../../../components/fields/DatePickerBottomModal';
import { SegmentSelect } from '../../../components/fields/SegmentSelect';
import { departureBoardRules } from '../departureBoardRules';
import { departuresTexts } from '../departuresTexts';
import { type DeparturesOrArrivals, isDeparture } from '../journey/departuresOrArrivals';
import { getChosenTime, type JourneySelection } from './journeySelection';

export interface JourneySelectionModalProps {
  value: JourneySelection;
  onClose: () => void;
  onChange: (selection: JourneySelection) => void;
  visible: boolean;
  departuresOrArrivals: DeparturesOrArrivals;
}

/** Asks for the board's start time. An unconfirmed time stays in the picker until the board's own time changes. */
export function JourneySelectionModal({
  value,
  onClose,
  onChange,
  visible,
  departuresOrArrivals,
}: JourneySelectionModalProps) {
  const picker = useRef<DatePickerBottomModal>(null);
  const [known, setKnown] = useState(value);
  const [time, setTime] = useState(getChosenTime(value));
  if (known !== value) {
    setKnown(value);
    setTime(getChosenTime(value));
  }
  const [now, later] = isDeparture(departuresOrArrivals)
    ? (['departNow', 'departAfter'] as const)
    : (['arrivalTime', 'arriveBefore'] as const);
  return (
    <DatePickerBottomModal
      ref={picker}
      isVisible={visible}
      mode="datetime"
      initialDate={time ?? moment()}
      minimumDate={moment().subtract(departureBoardRules.hoursBack, 'hours')}
      modalHeaderText={departuresTexts('when_do_you_want_to_travel')}
      showModalHandle={false}
      subHeaderContent={() => (
        <SegmentSelect
          value={time ? later : now}
          values={[{ value: now, text: departuresTexts(now === 'departNow' ? 'depart_now' : 'arrival_time') }]}
          onChange={() => {
            setTime(undefined);
            picker.current?.setCurrentDate(moment());
          }}
        />
      )}
      onChange={setTime}
      onSubmit={(datetime) => {
        onChange(time ? { type: later, datetime: datetime.clone() } : { type: now });
        onClose();
      }}
      onClose={onClose}
    />
  );
}
