import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { createRef } from 'react';
import { poseAs } from '../../testing/readAloud';
import { renderWithApp } from '../../testing/renderWithApp';
import { DatePicker } from './DatePicker';
import { DatePickerBottomModal } from './DatePickerBottomModal';

jest.mock('react-native-date-picker', () => {
  const { View } = jest.requireActual('react-native');
  return { __esModule: true, default: (props: object) => <View testID="wheel" {...props} /> };
});

const initialDate = moment('2026-12-22T10:15:42.500');
const other = new Date('2026-12-24T08:30:20');
const wheel = () => screen.getByTestId('wheel').props;
const getTimes = (submit: jest.Mock) => submit.mock.calls.map(([date]) => date.format('DD HH:mm:ss.SSS'));

function setUp() {
  const onSubmit = jest.fn();
  const modal = createRef<DatePickerBottomModal>();
  const draw = (isVisible: boolean, minimumDate = initialDate) => (
    <DatePickerBottomModal
      ref={modal}
      isVisible={isVisible}
      onClose={() => {}}
      onSubmit={onSubmit}
      initialDate={initialDate}
      minimumDate={minimumDate}
      mode="datetime"
    />
  );
  return { onSubmit, modal, draw };
}

test('submits whole minutes, and starts with a date within its range', async () => {
  const { onSubmit, draw } = setUp();
  await renderWithApp(draw(true));
  expect(wheel().date).toEqual(wheel().minimumDate);
  await fireEvent.press(screen.getByText('Bekreft'));
  await fireEvent(screen.getByTestId('wheel'), 'dateChange', other);
  await fireEvent.press(screen.getByText('Bekreft'));
  expect(getTimes(onSubmit)).toEqual(['22 10:15:00.000', '24 08:30:00.000']);
});

test('submits the earliest allowed date if the chosen one has passed', async () => {
  const { onSubmit, draw } = setUp();
  await renderWithApp(draw(true, moment(other)));
  await fireEvent.press(screen.getByText('Bekreft'));
  expect(getTimes(onSubmit)).toEqual(['24 08:30:00.000']);
});

test('starts from the given date at each opening; setCurrentDate moves the wheel', async () => {
  const { onSubmit, modal, draw } = setUp();
  const { rerender } = await renderWithApp(draw(true));
  await fireEvent(screen.getByTestId('wheel'), 'dateChange', other);
  await rerender(draw(false));
  await rerender(draw(true));
  await fireEvent.press(screen.getByText('Bekreft'));
  await act(() => modal.current?.setCurrentDate(moment(other)));
  await fireEvent.press(screen.getByText('Bekreft'));
  expect(getTimes(onSubmit)).toEqual(['22 10:15:00.000', '24 08:30:00.000']);
});

test('uses the timetable’s time zone if the phone is in another one', async () => {
  moment.tz.setDefault('Asia/Bangkok');
  const { onSubmit, draw } = setUp();
  const evening = moment('2026-12-22T20:05');
  await renderWithApp(draw(true, evening));
  expect(moment(wheel().minimumDate).local().format('DD HH:mm')).toBe('22 20:05');
  await fireEvent(screen.getByTestId('wheel'), 'dateChange', new Date(2026, 11, 24, 23, 30));
  await fireEvent.press(screen.getByText('Bekreft'));
  expect(getTimes(onSubmit)).toEqual(['24 23:30:00.000']);
  moment.tz.setDefault();
});

test('on an iPhone, sets the date again once the wheel has its range', async () => {
  await renderWithApp(setUp().draw(true));
  const first = wheel().date;
  await waitFor(() => expect(Number(wheel().date)).toBe(Number(first) + 1));
});

test('on Android, waits for the spinning wheel before it submits or changes the range', async () => {
  const { onSubmit, draw } = setUp();
  const { rerender } = await renderWithApp(draw(true));
  const range = wheel().minimumDate;
  await fireEvent(screen.getByTestId('wheel'), 'stateChange', 'spinning');
  await rerender(draw(true, initialDate.clone().add(1, 'minute')));
  expect(wheel().minimumDate).toEqual(range);
  for (const _press of [1, 2]) await fireEvent.press(screen.getByText('Bekreft'));
  expect(onSubmit).not.toHaveBeenCalled();
  await fireEvent(screen.getByTestId('wheel'), 'dateChange', other);
  await fireEvent(screen.getByTestId('wheel'), 'stateChange', 'idle');
  expect(getTimes(onSubmit)).toEqual(['24 08:30:00.000']);
  expect(wheel().minimumDate).not.toEqual(range);
});

test('on Android, updates a range that ends now only once a minute', async () => {
  const phone = poseAs('android');
  const draw = (end: string) => (
    <DatePicker mode="datetime" date={other} onChange={() => {}} maximumDate={new Date(`2026-12-22T${end}`)} />
  );
  const { rerender } = await renderWithApp(draw('10:15:02'));
  const { maximumDate } = wheel();
  await rerender(draw('10:15:42'));
  expect(wheel().maximumDate).toEqual(maximumDate);
  await rerender(draw('10:16:02'));
  expect(wheel().maximumDate).not.toEqual(maximumDate);
  phone.restore();
});
