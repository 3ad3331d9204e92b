export const trainAlertRules = {
  /** Defaults for a new alert: a weekday commute. */
  firstDays: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'],
  firstHours: { startTime: '07:00', endTime: '09:00' },
  /** Minimum length of an alert's hours. */
  shortestMinutes: 30,
};
