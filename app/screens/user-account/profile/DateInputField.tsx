import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PlatformAwareTouchableOpacity } from '../../../components/buttons/PlatformAwareTouchableOpacity';
import { DatePickerBottomModal } from '../../../components/fields/DatePickerBottomModal';
import { LARGEST_IN_BAR } from '../../../design-system/base/useTextGrowth';
import { Text } from '../../../design-system/Text';
import { formatBirthdate, getWheelStart, isKnownBirthdate } from './birthdate';
import { profileDetailsTexts } from './profileDetailsTexts';

interface DateInputFieldProps extends ComponentProps<typeof DatePickerBottomModal> {
  handleOpenDatePicker: () => void;
  /** Also the heading of the sheet. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** A field for the birth date, which opens a sheet with a date picker. */
export function DateInputField({ handleOpenDatePicker, label, style, initialDate, ...sheet }: DateInputFieldProps) {
  const date = isKnownBirthdate(initialDate) ? formatBirthdate(initialDate) : undefined;
  const birthdate = profileDetailsTexts('birthdate');
  return (
    <>
      <PlatformAwareTouchableOpacity style={style} onPress={handleOpenDatePicker}>
        {date ? (
          <Text variant="xs" color="dimGrey">
            {birthdate}
          </Text>
        ) : null}
        <Text
          variant="md"
          color={date ? 'darkGrey' : 'dimGrey'}
          // An empty field shows its label, which must not grow as much.
          maxFontSizeMultiplier={date ? undefined : LARGEST_IN_BAR}
          style={{ fontSize: 18 }}
        >
          {date ?? birthdate}
        </Text>
      </PlatformAwareTouchableOpacity>
      <DatePickerBottomModal
        {...sheet}
        initialDate={getWheelStart(initialDate)}
        modalHeaderText={label}
        showModalHandle={false}
      />
    </>
  );
}
