/** What a new alert begins with: the way to work. */
export const FIRST_DAYS = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'];
export const FIRST_HOURS = { startTime: '07:00', endTime: '09:00' };
/** An alert holds for at least so long a part of the day. */
export const SHORTEST_ALERT_MINUTES = 30;
