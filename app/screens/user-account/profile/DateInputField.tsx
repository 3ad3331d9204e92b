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
  /** The header of the sheet. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** A birth date, which is chosen in a sheet. */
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
          // As the label of an empty text field.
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
