import moment, { type Moment } from 'moment-timezone';
import { useRef, useState } from 'react';
import { DatePickerBottomModal } from '../../../../components/fields/DatePickerBottomModal';
import { SegmentSelect } from '../../../../components/fields/SegmentSelect';
import { travelSearchTexts } from '../../../../travel/places/travelSearchTexts';
import { type DepartureSelection, getMomentForDepartureSelection } from '../../../../travel/search/departureSelection';
import { searchFormTexts } from '../searchFormTexts';

interface DepartureSelectionModalProps {
  value: DepartureSelection;
  onChange: (selection: DepartureSelection) => void;
  onClose: () => void;
  visible: boolean;
  minimumDate?: Moment;
}

/** Asks when to travel. Changes are lost unless confirmed. */
export function DepartureSelectionModal({
  value,
  onChange,
  onClose,
  visible,
  minimumDate,
}: DepartureSelectionModalProps) {
  const picker = useRef<DatePickerBottomModal>(null);
  const [opened, setOpened] = useState({ visible, value });
  const [type, setType] = useState(value.type);
  if (opened.visible !== visible || opened.value !== value) {
    setOpened({ visible, value });
    setType(value.type);
  }
  const chooseType = (chosen: DepartureSelection['type']) => {
    setType(chosen);
    if (chosen === 'departNow') picker.current?.setCurrentDate(moment());
  };
  return (
    <DatePickerBottomModal
      ref={picker}
      isVisible={visible}
      mode="datetime"
      initialDate={getMomentForDepartureSelection(value)}
      minimumDate={minimumDate}
      modalHeaderText={searchFormTexts('when_do_you_want_to_travel')}
      showModalHandle={false}
      subHeaderContent={() => (
        <SegmentSelect
          value={type}
          values={[
            { value: 'departNow', text: travelSearchTexts('departNow') },
            { value: 'departAfter', text: travelSearchTexts('departAfter') },
            { value: 'arriveBefore', text: travelSearchTexts('arriveBy') },
          ]}
          onChange={chooseType}
        />
      )}
      onChange={() => setType((current) => (current === 'departNow' ? 'departAfter' : current))}
      onSubmit={(datetime) => {
        onChange(type === 'departNow' ? { type } : { type, datetime: datetime.clone() });
        onClose();
      }}
      onClose={onClose}
    />
  );
}
