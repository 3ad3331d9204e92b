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
  const { date, minimumDate, maximumDate, ...others } = shown.current;
  const isRangeSet = useIsRangeSet();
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
        date={new Date(Number(toWheel(date)) + (isRangeSet ? 1 : 0))}
        minimumDate={toRangeEnd(minimumDate)}
        maximumDate={toRangeEnd(maximumDate)}
        onDateChange={(next) => onChange(fromWheel(next))}
        onStateChange={follow}
        locale={getLocale()}
        theme="light"
        {...others}
      />
    </View>
  );
}

/** Milliseconds in which a new wheel has surely got its range. */
const TIME_FOR_RANGE = 100;

/**
 * An iPhone uses its wheels again, and sets the date before the range: a date outside of the last wheel's range would be
 * lost. A date that differs by a millisecond is set once more.
 */
function useIsRangeSet(): boolean {
  const [isSet, setIsSet] = useState(false);
  useEffect(() => {
    if (!isIos()) return;
    const timer = setTimeout(() => setIsSet(true), TIME_FOR_RANGE);
    return () => clearTimeout(timer);
  }, []);
  return isSet;
}

/** Android counts in minutes, and each new range takes back a tap that the wheel has yet to tell. "Now" is new only so often. */
const toRangeEnd = (date: Date | undefined) =>
  date && toWheel(isAndroid() ? moment(date).startOf('minute').toDate() : date);

function getLocale(): string {
  if (isIos()) return getLanguage();
  return isUsingNorwegianLanguage() ? 'nb_NO' : 'en_US';
}

const isAtHome = (date: Date) => moment(date).utcOffset() === -date.getTimezoneOffset();

/**
 * The wheel names days and hours in the phone's own zone. Abroad it gets the time that reads there as the timetable's does
 * at home.
 */
const toWheel = (date: Date): Date =>
  isAtHome(date) ? date : new Date(moment(date).format(moment.HTML5_FMT.DATETIME_LOCAL_MS));
const fromWheel = (date: Date): Date => (isAtHome(date) ? date : moment(moment(date).local().toArray()).toDate());
