import moment from 'moment-timezone';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import PlatformDatePicker from 'react-native-date-picker';
import { isAndroid, isIos } from '../../core/device/device';
import { getLanguage, isUsingNorwegianLanguage } from '../../core/texts/currentLanguage';
import { ownGestures } from '../dialogs/ownGestures';
import { SIZES } from '../SIZES';
import type { DatePickerProps } from './DatePickerProps';
import { turningWheel } from './turningWheel';

/** Milliseconds from a touch until the wheel that was only tapped has told its date. */
const TAP = 1000;
const LONGEST_TURN = 8000;

/** The phone's own wheel for dates and times. */
export function DatePicker({ mode, onChange, ...given }: DatePickerProps) {
  const [isTurning, setIsTurning] = useState(false);
  // A new date or range would turn Android's wheels back to where they were before the traveller began.
  const shown = useRef(given);
  if (!isTurning) shown.current = given;
  const { date, ...range } = shown.current;
  useEffect(() => turningWheel.rest, []);
  const follow = (state: 'spinning' | 'idle') => {
    setIsTurning(state === 'spinning');
    if (state === 'spinning') turningWheel.turn(LONGEST_TURN);
    else turningWheel.rest();
  };
  return (
    <View
      {...ownGestures}
      onTouchStart={() => isAndroid() && turningWheel.turn(TAP)}
      style={{ alignItems: 'center', marginTop: isIos() ? 0 : SIZES.SM }}
    >
      <PlatformDatePicker
        mode={mode}
        date={date}
        onDateChange={(next) => onChange(readWheel(next, getTimeZone(date).timeZoneOffsetInMinutes))}
        onStateChange={follow}
        locale={getLocale()}
        theme="light"
        {...getTimeZone(date)}
        {...range}
        minimumDate={toRangeEnd(range.minimumDate)}
        maximumDate={toRangeEnd(range.maximumDate)}
      />
    </View>
  );
}

/** Android counts in minutes, and each new range takes back a tap that the wheel has yet to tell. "Now" is new only so often. */
const toRangeEnd = (date: Date | undefined) => (date && isAndroid() ? moment(date).startOf('minute').toDate() : date);

function getLocale(): string {
  if (isIos()) return getLanguage();
  return isUsingNorwegianLanguage() ? 'nb_NO' : 'en_US';
}

/** Abroad the wheel still shows the times of the timetable. At home it follows summer time by itself. */
function getTimeZone(date: Date) {
  const timeZoneOffsetInMinutes = moment(date).utcOffset();
  return timeZoneOffsetInMinutes === -date.getTimezoneOffset() ? {} : { timeZoneOffsetInMinutes };
}

/** What the wheel showed, as a time of the timetable, also when the offset there is another than on the date before. */
function readWheel(next: Date, offset = -next.getTimezoneOffset()): Date {
  if (offset === moment(next).utcOffset()) return next;
  return moment(next).utcOffset(offset).tz('Europe/Oslo', true).toDate();
}
