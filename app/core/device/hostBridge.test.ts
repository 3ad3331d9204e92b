import { host } from '../../platform/host';
import { CalendarManager } from './hostBridge';

test('addCalendarEvent accepts a host that answers nothing and rejects without a calendar', async () => {
  const event = ['Oslo – Bergen', 'Oslo S', '', '', ''] as const;
  const addCalendarEvent = jest.fn();
  const { CalendarManager: own } = host;
  host.CalendarManager = { addCalendarEvent };
  await CalendarManager.addCalendarEvent(...event);
  expect(addCalendarEvent).toHaveBeenCalledWith(...event);
  Object.assign(host, { CalendarManager: undefined });
  await expect(CalendarManager.addCalendarEvent(...event)).rejects.toThrow();
  host.CalendarManager = own;
});
