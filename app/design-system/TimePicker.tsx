import type { Moment } from 'moment-timezone';
import { type RefObject, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { isAndroid, isIos } from '../core/device/device';
import { Box, type BoxProps } from './Box';
import { TextEntry } from './base/TextEntry';
import { useTextGrowth } from './base/useTextGrowth';
import { IconButton } from './IconButton';
import { DropdownLeftFill18Icon, DropdownRightFill18Icon } from './icons';
import { useTheme } from './OrbelProvider';
import { Text } from './Text';
import { timePickerTexts } from './timePickerTexts';

// Texts include their spaces.
export type TimePickerProps = Omit<BoxProps, 'children'> & {
  label: string;
  /** The time, held by the owner. The date only changes when an arrow passes midnight. */
  value: Moment;
  onChange: (value: Moment) => void;
  /** Minutes that the arrows add or subtract. */
  minuteInterval?: number | undefined;
  isDisabled?: boolean | undefined;
};

export function TimePicker({
  label,
  value,
  onChange,
  minuteInterval = 30,
  isDisabled = false,
  accessibilityLabel,
  ...boxProps
}: TimePickerProps) {
  const growth = useTextGrowth();

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={1.5}
      maxHeight={58 * growth}
      paddingHorizontal={1.5}
      paddingVertical={1}
      backgroundColor="white"
      borderRadius="sm"
      borderStyle="solid"
      borderWidth={1}
      borderColor={isDisabled ? 'platinum' : 'dimGrey'}
      role="group"
      aria-disabled={isDisabled}
      accessibilityLabel={accessibilityLabel}
      {...boxProps}
    >
      <ArrowButton
        timeAction="decrease"
        minuteInterval={minuteInterval}
        isDisabled={isDisabled}
        onPress={() => onChange(value.clone().subtract(minuteInterval, 'minutes'))}
      />
      <TimeFields
        label={label}
        value={value}
        onChange={onChange}
        isDisabled={isDisabled}
        name={accessibilityLabel || label}
      />
      <ArrowButton
        timeAction="increase"
        minuteInterval={minuteInterval}
        isDisabled={isDisabled}
        onPress={() => onChange(value.clone().add(minuteInterval, 'minutes'))}
      />
    </Box>
  );
}

interface TimeFieldsProps extends Pick<TimePickerProps, 'label' | 'value' | 'onChange'> {
  isDisabled: boolean;
  /** The name of the whole time for screen readers. */
  name: string;
}

/** Text fields for hour and minute. */
function TimeFields({ label, value, onChange, isDisabled, name }: TimeFieldsProps) {
  const hourField = useRef<TextInputInstance>(null);
  const minuteField = useRef<TextInputInstance>(null);
  const { hour, minute, setTyped, commit } = useTypedTime(value, onChange);
  return (
    <Box minWidth={50} alignItems="center">
      <Text
        variant="xs"
        color={isDisabled ? 'osloGrey' : 'darkGrey'}
        onPress={isDisabled ? undefined : () => hourField.current?.focus()}
      >
        {label}
      </Text>
      <Box flexDirection="row" alignItems="center">
        <TimeInput
          ref={hourField}
          nextRef={minuteField}
          value={hour}
          onChange={(typed) => setTyped({ hour: typed })}
          onEndEditing={commit}
          isDisabled={isDisabled}
          accessibilityLabel={`${name}, ${timePickerTexts('hour_field')}`}
          textAlign="right"
        />
        <Text variant="sm" marginHorizontal={0.5}>
          :
        </Text>
        <TimeInput
          ref={minuteField}
          value={minute}
          onChange={(typed) => setTyped({ minute: typed })}
          onEndEditing={commit}
          isDisabled={isDisabled}
          accessibilityLabel={`${name}, ${timePickerTexts('minute_field')}`}
          textAlign="left"
        />
      </Box>
    </Box>
  );
}

/** Holds the typed text until editing ends or the owner passes another time. */
function useTypedTime(value: Moment, onChange: (value: Moment) => void) {
  const [typed, setTyped] = useState<{ over?: number; hour?: string; minute?: string }>({});
  const current = typed.over === value.valueOf() ? typed : {};
  const hour = current.hour ?? formatTime(value.hour());
  const minute = current.minute ?? formatTime(value.minute());

  const commit = () => {
    setTyped({});
    const [newHour, newMinute] = [readNumber(hour, 23), readNumber(minute, 59)];
    if (newHour !== undefined && newMinute !== undefined) onChange(value.clone().hour(newHour).minute(newMinute));
  };
  return {
    hour,
    minute,
    setTyped: (part: { hour?: string; minute?: string }) => setTyped({ ...current, ...part, over: value.valueOf() }),
    commit,
  };
}

const formatTime = (part: number) => String(part).padStart(2, '0');

/** Reads a number up to `highest`. An empty text is 0, anything else invalid is undefined. */
function readNumber(typed: string, highest: number): number | undefined {
  const number = Number(typed);
  return /^\d*$/.test(typed) && number <= highest ? number : undefined;
}

interface TimeInputProps {
  value: string;
  onChange: (text: string) => void;
  onEndEditing: () => void;
  isDisabled: boolean;
  accessibilityLabel: string;
  textAlign: 'left' | 'right';
  /** The field that gets the focus after this one. */
  nextRef?: RefObject<TextInputInstance | null>;
  ref: RefObject<TextInputInstance | null>;
}

function TimeInput({ value, onChange, onEndEditing, nextRef, textAlign, ref, ...props }: TimeInputProps) {
  const { fontFamily, fontSize } = useTheme().textVariants.sm;
  const growth = useTextGrowth();
  return (
    <TextEntry
      {...props}
      ref={ref}
      value={value}
      onChangeText={onChange}
      onFocus={() => isIos() && ref.current?.setSelection(0, value.length)}
      onBlur={onEndEditing} // browsers have no `onEndEditing`
      onSubmitEditing={() => nextRef?.current?.focus()}
      submitBehavior={nextRef ? 'submit' : 'blurAndSubmit'}
      selectTextOnFocus
      inputMode="numeric"
      maxLength={2}
      returnKeyType={isAndroid() ? 'next' : 'done'}
      hitSlop={{ top: 10, bottom: 10, left: textAlign === 'right' ? 16 : 4, right: textAlign === 'right' ? 4 : 16 }}
      style={{ width: 24 * growth, height: 24 * growth, fontFamily, fontSize, textAlign }}
    />
  );
}

interface ArrowButtonProps {
  timeAction: 'decrease' | 'increase';
  minuteInterval: number;
  onPress: () => void;
  isDisabled: boolean;
}

function ArrowButton({ timeAction, minuteInterval, onPress, isDisabled }: ArrowButtonProps) {
  const { borderRadii } = useTheme();
  const Icon = timeAction === 'decrease' ? DropdownLeftFill18Icon : DropdownRightFill18Icon;
  return (
    <IconButton
      variant="ghost"
      size="sm"
      icon={<Icon color={isDisabled ? 'osloGrey' : 'dimGrey'} />}
      isDisabled={isDisabled}
      accessibilityLabel={getAccessibilityLabel(timeAction, minuteInterval)}
      onPress={onPress}
      style={{ borderRadius: borderRadii.xs }}
    />
  );
}

function getAccessibilityLabel(timeAction: ArrowButtonProps['timeAction'], minuteInterval: number) {
  const amount =
    minuteInterval === 1 ? timePickerTexts('one_minute') : `${minuteInterval} ${timePickerTexts('minutes')}`;
  return `${timePickerTexts(`accessibility_${timeAction}_time`)} ${amount}`;
}
