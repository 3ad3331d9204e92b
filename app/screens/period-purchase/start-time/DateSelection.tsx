import moment, { type Moment } from 'moment-timezone';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { datePickerTexts } from '../../../components/fields/datePickerTexts';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { CalendarOutline30Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import { seasonTicketPurchaseTexts } from '../seasonTicketPurchaseTexts';
import { DateSelectionModal } from './DateSelectionModal';

interface DateSelectionProps {
  style?: StyleProp<ViewStyle>;
  selectedTime: Moment;
  onDatetimeChanged: (time: Moment) => void;
  originForTracking: string;
  showLabel?: boolean;
  isDisabled?: boolean;
}

const LONGEST_IN_NORMAL_SIZE = 33;

/** The field with the time from which a ticket is valid. */
export function DateSelection({
  style,
  selectedTime,
  onDatetimeChanged,
  originForTracking,
  showLabel = true,
  isDisabled = false,
}: DateSelectionProps) {
  const modal = useDisclosure();
  const date = capitalizeFirstLetter(getFormattedDate(selectedTime, DateFormat.WeekdayDateTime));
  const isNow = selectedTime.diff(moment(), 'minutes', true) < 1;
  const text = isNow ? `${date} ${datePickerTexts('now')}` : date;
  return (
    <Box style={style}>
      {showLabel ? (
        <Heading variant="sm" fontWeight="bold" marginBottom={1}>
          {seasonTicketPurchaseTexts('validFromLabel')}
        </Heading>
      ) : null}
      <PressableCard
        variant="floating"
        padding={2}
        isDisabled={isDisabled}
        accessibilityLabel={text}
        accessibilityHint={seasonTicketPurchaseTexts('validFromAccessibilityHint')}
        onPress={modal.onOpen}
      >
        <Box flexDirection="row" alignItems="center" gap={1.5}>
          <CalendarOutline30Icon color={isDisabled ? 'osloGrey' : 'darkGrey'} />
          <Text
            variant={text.length > LONGEST_IN_NORMAL_SIZE ? 'xs' : 'sm'}
            color={isDisabled ? 'dimGrey' : 'darkGrey'}
            flexShrink={1}
          >
            {text}
          </Text>
        </Box>
      </PressableCard>
      <DateSelectionModal
        selectedTime={selectedTime}
        onDatetimeChanged={onDatetimeChanged}
        originForTracking={originForTracking}
        isVisible={modal.isOpen}
        onClose={modal.onClose}
      />
    </Box>
  );
}
