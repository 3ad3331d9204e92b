import { type ComponentProps, useState } from 'react';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { PlatformAwareTouchableOpacity } from '../../../components/buttons/PlatformAwareTouchableOpacity';
import { colors } from '../../../components/colors';
import { DatePickerBottomModal } from '../../../components/fields/DatePickerBottomModal';
import { SIZES } from '../../../components/SIZES';
import { Box } from '../../../design-system/Box';
import { useErrorOfField } from '../../../design-system/FieldWithError';
import { Text } from '../../../design-system/Text';
import { formatBirthdate, getWheelStart, isKnownBirthdate } from '../profile/birthdate';
import { profileDetailsTexts } from '../profile/profileDetailsTexts';
import { newProfileTexts } from './newProfileTexts';

interface InputFieldDatePickerProps
  extends Omit<ComponentProps<typeof DatePickerBottomModal>, 'isVisible' | 'onClose' | 'onSubmit' | 'children'> {
  label: string;
  onToggle?: () => void;
  onSubmit: ComponentProps<typeof DatePickerBottomModal>['onSubmit'];
  style?: StyleProp<ViewStyle>;
}

/** Looks like a text field, but opens a sheet with a date picker. */
export function InputFieldDatePicker({
  label,
  onToggle,
  onSubmit,
  style,
  initialDate,
  modalHeaderText = label,
  ...sheet
}: InputFieldDatePickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const date = isKnownBirthdate(initialDate) ? formatBirthdate(initialDate) : undefined;
  const shown = date ?? newProfileTexts('choose_birthdate');
  const open = () => {
    Keyboard.dismiss();
    setIsOpen(true);
    onToggle?.();
  };
  return (
    <Box style={style}>
      <Text variant="sm" fontWeight="bold" style={{ marginBottom: 8 }}>
        {label}
      </Text>
      <PlatformAwareTouchableOpacity
        {...useErrorOfField(true)}
        onPress={open}
        accessibilityLabel={`${profileDetailsTexts('birthdate')}, ${shown}`}
        style={{ backgroundColor: colors.blueGrey05, paddingHorizontal: SIZES.MD, paddingVertical: SIZES.SM }}
      >
        <Text variant="lg">{shown}</Text>
      </PlatformAwareTouchableOpacity>
      <DatePickerBottomModal
        {...sheet}
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        onSubmit={(chosen) => {
          setIsOpen(false);
          onSubmit(chosen);
        }}
        initialDate={getWheelStart(initialDate)}
        modalHeaderText={modalHeaderText}
      />
    </Box>
  );
}
