export const trainAlertRules = {
  /** What a new alert begins with: the way to work. */
  firstDays: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'],
  firstHours: { startTime: '07:00', endTime: '09:00' },
  /** An alert holds for at least so long a part of the day. */
  shortestMinutes: 30,
};
