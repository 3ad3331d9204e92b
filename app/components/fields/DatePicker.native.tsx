import moment from 'moment-timezone';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import PlatformDatePicker from 'react-native-date-picker';
import { isAndroid, isIos } from '../../core/device/device';
import { getLanguage, isUsingNorwegianLanguage } from '../../core/texts/currentLanguage';
import { captureGestures } from '../dialogs/captureGestures';
import { SIZES } from '../SIZES';
import type { DatePickerProps } from './DatePickerProps';
import { turningWheel } from './turningWheel';

/** Milliseconds after which a wheel that was only tapped has reported its date. */
const TAP = 1000;
const LONGEST_TURN = 8000;

/** The phone's date and time picker. */
export function DatePicker({ mode, onChange, ...given }: DatePickerProps) {
  // New props during a turn would reset Android's wheels to where the turn began.
  const [heldProps, setHeldProps] = useState<typeof given>();
  const { date, minimumDate, maximumDate, ...others } = heldProps ?? given;
  const isRangeSet = useIsRangeSet();
  useEffect(() => turningWheel.rest, []);
  const follow = (state: 'spinning' | 'idle') => {
    setHeldProps((held) => (state === 'spinning' ? (held ?? given) : undefined));
    if (state === 'spinning') turningWheel.turn(LONGEST_TURN);
    else turningWheel.rest();
  };
  return (
    <View
      {...captureGestures}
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

/** Milliseconds until a new wheel has applied its range. */
const TIME_FOR_RANGE = 100;

/**
 * iPhones reuse the last wheel and set the date before the new range, so a date outside the old range is lost. Once the
 * range is set, a date one millisecond later makes the wheel set it again.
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

/**
 * Rounded to minutes on Android, where each change of the range undoes a tap that the wheel hasn't reported yet. So
 * "now" changes only once a minute.
 */
const toRangeEnd = (date: Date | undefined) =>
  date && toWheel(isAndroid() ? moment(date).startOf('minute').toDate() : date);

function getLocale(): string {
  if (isIos()) return getLanguage();
  return isUsingNorwegianLanguage() ? 'nb_NO' : 'en_US';
}

const isAtHome = (date: Date) => moment(date).utcOffset() === -date.getTimezoneOffset();

/**
 * The wheel shows times in the phone's time zone. Abroad, it gets a time that reads the same as the timetable's local
 * time.
 */
const toWheel = (date: Date): Date =>
  isAtHome(date) ? date : new Date(moment(date).format(moment.HTML5_FMT.DATETIME_LOCAL_MS));
const fromWheel = (date: Date): Date => (isAtHome(date) ? date : moment(moment(date).local().toArray()).toDate());
