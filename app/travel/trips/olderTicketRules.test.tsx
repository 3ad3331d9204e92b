import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../core/texts/currentLanguage';
import { exampleOlderTicket } from '../../testing/exampleOlderTicket';
import { renderWithApp } from '../../testing/renderWithApp';
import { Countdown } from './card-parts/Countdown';
import { canShowInspectionButtonForTicket } from './inspectionRules';
import { TicketDecoder } from './olderTicket';

const NOW = '2026-12-22T11:00:00';
const PERIOD = { ticketType: 'PERIODEBILLETT' };

beforeEach(() => {
  setLanguage('no');
  jest.useFakeTimers({ now: moment(NOW).valueOf() });
});
afterEach(() => jest.useRealTimers());

const on = (from: string, to: string) => ({ validFrom: `2026-12-${from}`, validTo: `2026-12-${to}` });

const lateLeg = {
  departureTime: '2026-12-22T08:00:00',
  arrivalTime: '2026-12-22T10:00:00',
  realTimeArrivalTime: '2026-12-22T11:20:00',
};

test.each([
  ['a running one', {}, true],
  ['one that ended half an hour ago', on('22T08:00:00', '22T10:30:00'), false],
  ['one that ended a moment later', on('22T08:00:00', '22T10:30:01'), true],
  ['one whose train is late', { ...on('22T08:00:00', '22T10:00:00'), legs: [lateLeg] }, true],
  ['one of this evening', on('22T20:00:00', '22T22:00:00'), true],
  ['one of tomorrow', on('23T06:00:00', '23T08:00:00'), false],
  ['one on another phone', { belongsToThisDevice: false }, false],
  ['a cancelled one', { cancelledAt: NOW }, false],
  ['a season ticket for buses', { ...PERIOD, isBusTicket: true }, false],
])('whether an older ticket can be inspected: %s (%#)', (_, more, expected) => {
  expect(canShowInspectionButtonForTicket(exampleOlderTicket(more))).toBe(expected);
});

test('still decodes a ticket stored by an earlier version or with odd values', () => {
  const stored = {
    ticketId: 7,
    validFrom: NOW,
    validTo: NOW,
    legs: [{ stops: [{}] }, null],
    receipt: 'none',
    price: {},
  };
  const result = TicketDecoder.decode(stored);
  expect(result).toMatchObject({ isOk: true, value: { ticketId: '7', legs: [], receipt: undefined } });
});

test('the countdown reports once that a ticket begins, even after the phone has slept', async () => {
  const onTicketStateChange = jest.fn();
  const clock = (to: string) => <Countdown to={to} onTicketStateChange={onTicketStateChange} />;
  const { rerender } = await renderWithApp(clock('2026-12-22T11:01:30'));
  screen.getByText('00:01:30');
  jest.setSystemTime(moment('2026-12-22T11:05:00').valueOf()); // as if the phone had been asleep
  await act(() => jest.advanceTimersByTimeAsync(3000));
  screen.getByText('00:00:00');
  expect(onTicketStateChange).toHaveBeenCalledTimes(1);
  await rerender(clock('2026-12-22T09:00:00'));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(onTicketStateChange).toHaveBeenCalledTimes(1);
});
