export interface DatePickerProps {
  mode: 'date' | 'time' | 'datetime';
  date: Date;
  /** Called whenever the wheel stops at a new date. */
  onChange: (date: Date) => void;
  minimumDate?: Date | undefined;
  maximumDate?: Date | undefined;
  minuteInterval?: 1 | 2 | 3 | 4 | 5 | 6 | 10 | 12 | 15 | 20 | 30 | undefined;
}
