import type { Moment } from 'moment-timezone';
import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { Button } from '../../design-system/Button';
import { EditOutline18Icon } from '../../design-system/icons';
import { DateSelectionModal } from '../period-purchase/start-time/DateSelectionModal';
import { repeatPurchaseTexts as text } from './repeatPurchaseTexts';

interface DatePickerButtonProps {
  selectedTime: Moment;
  onDatetimeChanged: (time: Moment) => void;
  originForTracking: string;
}

/** Changes the start of a ticket that is already ordered. */
export function DatePickerButton({ selectedTime, onDatetimeChanged, originForTracking }: DatePickerButtonProps) {
  const modal = useDisclosure();
  return (
    <>
      <Button
        variant="tertiary"
        size="sm"
        leftIcon={<EditOutline18Icon />}
        accessibilityLabel={text('change_startime')}
        onPress={modal.onOpen}
      >
        {text('change')}
      </Button>
      <DateSelectionModal
        selectedTime={selectedTime}
        onDatetimeChanged={onDatetimeChanged}
        originForTracking={originForTracking}
        isVisible={modal.isOpen}
        onClose={modal.onClose}
      />
    </>
  );
}
