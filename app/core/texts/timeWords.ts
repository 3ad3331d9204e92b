export const timeWords = {
  now: { no: 'Nå', sv: 'Nu', en: 'Now' },
  min: { no: 'min', sv: 'min', en: 'min' },
  minute: { no: 'minutt', sv: 'minut', en: 'minute' },
  minutes: { no: 'minutter', sv: 'minuter', en: 'minutes' },
  hour: { no: 'time', sv: 'timme', en: 'hour' },
  hours: { no: 'timer', sv: 'timmar', en: 'hours' },
  day: { no: 'dag', sv: 'dag', en: 'day' },
  days: { no: 'dager', sv: 'dagar', en: 'days' },
};
