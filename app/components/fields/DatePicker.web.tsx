import { View } from 'react-native';
import { theme } from '../../design-system/theme';
import { captureGestures } from '../dialogs/captureGestures';
import type { DatePickerProps } from './DatePickerProps';
import { DateWheel, WHEEL_HEIGHT } from './DateWheel';
import { dateWheelTexts } from './datePickerTexts';
import { type DateWheelColumn, getDateWheelColumns } from './dateWheelColumns';

const SHAPES: Record<DateWheelColumn['unit'], { width: number; textAlign: 'left' | 'center' | 'right' }> = {
  day: { width: 138, textAlign: 'right' },
  date: { width: 54, textAlign: 'right' },
  month: { width: 132, textAlign: 'center' },
  year: { width: 66, textAlign: 'left' },
  hour: { width: 54, textAlign: 'center' },
  minute: { width: 54, textAlign: 'center' },
};

/** Imitates a phone's date wheel, which browsers lack. */
export const DatePicker = ({ onChange, ...range }: DatePickerProps) => (
  <View {...captureGestures} style={{ flexDirection: 'row', justifyContent: 'center', gap: 12, height: WHEEL_HEIGHT }}>
    <View style={band} />
    {getDateWheelColumns(range).map(({ unit, options, selected, getDate }) => (
      <DateWheel
        key={unit}
        label={dateWheelTexts(unit)}
        options={options}
        selected={selected}
        onSelect={(index) => onChange(getDate(index))}
        {...SHAPES[unit]}
      />
    ))}
  </View>
);

/** The band behind the chosen date. */
const band = {
  position: 'absolute',
  top: (WHEEL_HEIGHT - 36) / 2,
  height: 36,
  width: 320,
  maxWidth: '100%',
  borderRadius: 8,
  backgroundColor: theme.colors['blackAlpha.100'],
} as const;
