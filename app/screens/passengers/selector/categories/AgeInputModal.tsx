import moment from 'moment-timezone';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../../../components/dialogs/BottomDrawer';
import { DrawerHeader } from '../../../../components/dialogs/DrawerHeader';
import { DatePicker } from '../../../../components/fields/DatePicker';
import { InputFieldWithValidation } from '../../../../components/fields/FramedInput';
import { SegmentSelect } from '../../../../components/fields/SegmentSelect';
import { useConfirmWheel } from '../../../../components/fields/useConfirmWheel';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { getEarliestBirthdate } from '../../../user-account/profile/birthdate';
import { passengerSelectorTexts as text } from '../passengerSelectorTexts';
import { AgeInputType, type AgeSelection, canConfirmAgeSelection, isUnlikelyAge } from './AgeSelection';

interface AgeInputModalProps {
  isVisible: boolean;
  confirmedAgeSelection: AgeSelection;
  onClose: () => void;
  onSelectionConfirmed: (selection: AgeSelection) => void;
  headerText?: string;
  onlyAllowBirthdate?: boolean;
}

/** Asks for an age or a birth date. Remembers the last value. */
export function AgeInputModal({
  isVisible,
  confirmedAgeSelection,
  onClose,
  onSelectionConfirmed,
  headerText = text(confirmedAgeSelection.type === AgeInputType.AGE ? 'add_age' : 'date_of_birth'),
  onlyAllowBirthdate = false,
}: AgeInputModalProps) {
  const { bottom } = useSafeAreaInsets();
  const [pending, setPending] = useState(confirmedAgeSelection);
  const canConfirm = canConfirmAgeSelection(pending);
  const confirm = useConfirmWheel(() => {
    if (!isVisible || !canConfirm) return;
    onSelectionConfirmed(pending);
    onClose();
  });
  const chooseType = (type: AgeInputType) => {
    if (type === pending.type) return;
    setPending(type === AgeInputType.AGE ? { type, age: '' } : { type, datetime: moment().toISOString() });
  };
  return (
    <BottomDrawer
      isVisible={isVisible}
      onClose={onClose}
      avoidKeyboard
      footer={
        <Box marginTop={3} style={{ marginBottom: Math.max(bottom, 18) }}>
          <Button variant="primary" size="lg" isDisabled={!canConfirm} onPress={confirm}>
            {text('confirm')}
          </Button>
        </Box>
      }
    >
      <DrawerHeader size="small">{headerText}</DrawerHeader>
      {onlyAllowBirthdate ? null : (
        <SegmentSelect
          value={pending.type}
          values={[
            { value: AgeInputType.AGE, text: text('age') },
            { value: AgeInputType.BIRTHDATE, text: text('birthdate') },
          ]}
          onChange={chooseType}
        />
      )}
      {pending.type === AgeInputType.AGE ? (
        <InputFieldWithValidation
          label={text('age')}
          accessibilityLabel={text('add_age')}
          value={pending.age}
          onChange={(typed) => setPending({ type: AgeInputType.AGE, age: typed.replace(/\D/g, '') })}
          errorMessage={isUnlikelyAge(pending) ? text('unlikely_age') : undefined}
          maxLength={3}
          inputMode="numeric"
          returnKeyType="done"
          onSubmitEditing={confirm}
          autoFocus
        />
      ) : (
        <DatePicker
          mode="date"
          date={moment(pending.datetime).toDate()}
          minimumDate={getEarliestBirthdate().toDate()}
          maximumDate={moment().toDate()}
          onChange={(date) => setPending({ type: AgeInputType.BIRTHDATE, datetime: date.toISOString() })}
        />
      )}
    </BottomDrawer>
  );
}
