import moment from 'moment-timezone';
import { View } from 'react-native';
import PlatformDatePicker from 'react-native-date-picker';
import { isIos } from '../../core/device/device';
import { getLanguage, isUsingNorwegianLanguage } from '../../core/texts/currentLanguage';
import { ownGestures } from '../dialogs/ownGestures';
import { SIZES } from '../SIZES';
import type { DatePickerProps } from './DatePickerProps';

/** The phone's own wheel for dates and times. */
export const DatePicker = ({ mode, date, onChange, ...range }: DatePickerProps) => (
  <View {...ownGestures} style={{ alignItems: 'center', marginTop: isIos() ? 0 : SIZES.SM }}>
    <PlatformDatePicker
      mode={mode}
      date={date}
      onDateChange={(next) => onChange(readWheel(next, getTimeZone(date).timeZoneOffsetInMinutes))}
      locale={getLocale()}
      theme="light"
      {...getTimeZone(date)}
      {...range}
    />
  </View>
);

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
