import { Picker } from '@react-native-picker/picker';
import { useReducer, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { isIos } from '../../core/device/device';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { PressArea } from '../../design-system/base/PressArea';
import { LARGEST_IN_BAR, useTextGrowth } from '../../design-system/base/useTextGrowth';
import { DropdownDownFill24Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { theme } from '../../design-system/theme';
import { growText } from '../../platform/fontScale';
import { BottomDrawer } from '../dialogs/BottomDrawer';
import { DrawerHeader } from '../dialogs/DrawerHeader';
import { useDisclosure } from '../dialogs/useDisclosure';
import { fieldFrame } from './fieldFrame';

interface SelectListProps {
  /** An empty text means that nothing is chosen. */
  value: string;
  options: { value: string; label: string }[];
  /** The first option, for no choice. */
  placeholder: string;
  doneText: string;
  onChange: (value: string) => void;
}

/** Chooses from a list in the platform's own way: a drop-down, or on iPhones a wheel that reports when it closes. */
export const SelectList = (props: SelectListProps) => (isIos() ? <WheelSelect {...props} /> : <DropDown {...props} />);

const textStyle = { fontFamily: 'TavoSans-Regular', fontSize: 18 };

function OptionPicker({
  value,
  options,
  placeholder,
  onChange,
  style,
}: Omit<SelectListProps, 'doneText'> & PickerLook) {
  return (
    <Picker
      mode="dropdown"
      selectedValue={value}
      onValueChange={(chosen) => onChange(String(chosen))}
      accessibilityLabel={getSpokenName(placeholder, options, value)}
      // Android's own icon can't be removed, only coloured like the field.
      dropdownIconColor="white"
      style={style}
    >
      <Picker.Item label={placeholder} value="" style={textStyle} />
      {options.map((option) => (
        <Picker.Item key={option.value} label={option.label} value={option.value} style={textStyle} />
      ))}
    </Picker>
  );
}

/** TalkBack reads the name instead of the chosen value, so the value is added to the name. */
function getSpokenName(name: string, options: SelectListProps['options'], value: string): string {
  const chosen = options.find((option) => option.value === value);
  return chosen && Platform.OS === 'android' ? `${name}, ${chosen.label}` : name;
}

interface PickerLook {
  style?: StyleProp<TextStyle>;
}

const Frame = ({ children }: { children: React.ReactNode }) => (
  <Box
    minHeight={20 + 40 * useTextGrowth()}
    justifyContent="center"
    {...fieldFrame}
    paddingHorizontal={0}
    backgroundColor="white"
  >
    {children}
    <Box position="absolute" right={18} style={{ pointerEvents: 'none' }}>
      <DropdownDownFill24Icon />
    </Box>
  </Box>
);

/** The placeholder is paler than a value, and as large as the label of an empty text field. */
const getLook = (value: string) =>
  value ? ({ color: 'darkGrey' } as const) : ({ color: 'dimGrey', maxFontSizeMultiplier: LARGEST_IN_BAR } as const);

function DropDown(props: SelectListProps) {
  const { color, ...growth } = getLook(props.value);
  const minHeight = 18 + 40 * useTextGrowth();
  const [refusals, countRefusal] = useReducer((count: number) => count + 1, 0);
  const choose = (chosen: string) => {
    props.onChange(chosen);
    // If the owner keeps the old value, Android's list would still show "no choice", so it is recreated.
    if (!chosen && Platform.OS === 'android') countRefusal();
  };
  return (
    <Frame>
      <OptionPicker
        key={refusals}
        {...props}
        onChange={choose}
        style={growText([styles.dropDown, { minHeight, color: theme.colors[color] }], growth)}
      />
    </Frame>
  );
}

function WheelSelect({ doneText, ...props }: SelectListProps) {
  const wheel = useDisclosure();
  const [pending, setPending] = useState(props.value);
  const open = () => {
    setPending(props.value);
    wheel.onOpen();
  };
  const close = () => {
    wheel.onClose();
    props.onChange(pending);
  };
  /** The wheel reports its value when it stops, which may be after the traveller has closed it. */
  const follow = (chosen: string) => {
    setPending(chosen);
    if (!wheel.isOpen) props.onChange(chosen);
  };
  const label = props.options.find(({ value }) => value === props.value)?.label ?? props.placeholder;
  return (
    <>
      <PressArea
        feedback="dim"
        radius={fieldFrame.borderRadius}
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={open}
      >
        <Frame>
          <Text {...getLook(props.value)} style={[textStyle, { paddingLeft: 18, paddingRight: 48 }]}>
            {label}
          </Text>
        </Frame>
      </PressArea>
      <BottomDrawer isVisible={wheel.isOpen} onClose={close}>
        <DrawerHeader size="small">{props.placeholder}</DrawerHeader>
        <Box alignItems="flex-end">
          <Button variant="ghost" size="sm" onPress={close}>
            {doneText}
          </Button>
        </Box>
        <OptionPicker {...props} value={pending} onChange={follow} />
      </BottomDrawer>
    </>
  );
}

const styles = StyleSheet.create({
  dropDown: {
    ...textStyle,
    paddingLeft: 18,
    paddingRight: 48,
    borderWidth: 0,
    backgroundColor: 'transparent',
    appearance: 'none',
  } as object,
});
