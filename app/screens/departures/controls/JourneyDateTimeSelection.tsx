import { useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Button } from '../../../design-system/Button';
import { DropdownDownFill24Icon, TimeOutline24Icon } from '../../../design-system/icons';
import { departuresTexts } from '../departuresTexts';
import { JourneySelectionModal, type JourneySelectionModalProps } from './JourneySelectionModal';
import {
  getDisplayAccessibilityLabelOfJourneySelection,
  getDisplayTextOfJourneySelectionType,
  getFormattedDateTimeDisplayForJourneySelectionValue,
} from './journeySelection';

const analyticsEvents = createAnalyticsEvents('TP_DEP_LIST_CHANGE_TIME_CLICKED');

/** Shows the start time of the board, and lets the traveller change it. */
export function JourneyDateTimeSelection({
  value,
  onChange,
  departuresOrArrivals,
}: Pick<JourneySelectionModalProps, 'value' | 'onChange' | 'departuresOrArrivals'>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button
        variant="tertiary"
        size="sm"
        alignSelf="flex-start"
        leftIcon={<TimeOutline24Icon />}
        rightIcon={<DropdownDownFill24Icon />}
        accessibilityLabel={`${getDisplayAccessibilityLabelOfJourneySelection(value)}. ${departuresTexts('change_date_accessibility')}`}
        onPress={() => {
          analyticsEvents.TP_DEP_LIST_CHANGE_TIME_CLICKED();
          setIsOpen(true);
        }}
      >
        {getFormattedDateTimeDisplayForJourneySelectionValue(value) || getDisplayTextOfJourneySelectionType(value)}
      </Button>
      <JourneySelectionModal
        value={value}
        onChange={onChange}
        departuresOrArrivals={departuresOrArrivals}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
