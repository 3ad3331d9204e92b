import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import moment, { type Moment } from 'moment-timezone';
import { useState } from 'react';
import { setLanguage } from '../core/texts/currentLanguage';
import { renderWithApp } from '../testing/renderWithApp';
import { TimePicker, type TimePickerProps } from './TimePicker';

const hour = () => screen.getByLabelText('From, hour');
const minute = () => screen.getByLabelText('From, minute');
beforeAll(() => setLanguage('en'));

/** A picker whose owner keeps every time that it is given. */
function OwnedPicker({ value: start, onChange, ...props }: Omit<TimePickerProps, 'label'>) {
  const [value, setValue] = useState(start);
  const keep = (time: Moment) => {
    onChange(time);
    setValue(time);
  };
  return <TimePicker label="From" value={value} onChange={keep} {...props} />;
}

async function show(start: string, props: Partial<TimePickerProps> = {}) {
  const given: string[] = [];
  const note = (time: Moment) => given.push(time.format('YYYY-MM-DD HH:mm'));
  await renderWithApp(<OwnedPicker value={moment.utc(start)} onChange={note} {...props} />);
  return given;
}

async function type(field: ReturnType<typeof hour>, text: string) {
  await fireEvent.changeText(field, text);
  await fireEvent(field, 'blur');
}

test('a typed time takes effect when editing ends, on the same date', async () => {
  const given = await show('2026-12-24T08:05');
  await type(hour(), '9');
  expect(hour()).toHaveDisplayValue('09');
  await type(minute(), '');
  expect(given).toEqual(['2026-12-24 09:05', '2026-12-24 09:00']);
});

test.each(['24', '99', '-1', 'ab', '1.'])('replaces the impossible hour "%s" with the old one', async (text) => {
  const given = await show('2026-12-24T08:05');
  await type(hour(), text);
  expect(hour()).toHaveDisplayValue('08');
  expect(given).toEqual([]);
});

test('replaces a minute over 59 with the old one', async () => {
  const given = await show('2026-12-24T08:05');
  await type(minute(), '60');
  expect(minute()).toHaveDisplayValue('05');
  expect(given).toEqual([]);
});

test('the arrows change the time, even past midnight, and discard what is being typed', async () => {
  const given = await show('2026-12-31T23:45');
  await fireEvent.changeText(hour(), '7');
  await userEvent.press(screen.getByRole('button', { name: 'increase time with 30 minutes' }));
  expect(hour()).toHaveDisplayValue('00');
  await userEvent.press(screen.getByRole('button', { name: 'decrease time with  30 minutes' }));
  expect(given).toEqual(['2027-01-01 00:15', '2026-12-31 23:45']);
});

test('a disabled picker ignores presses and typing', async () => {
  const given = await show('2026-12-24T08:05', { isDisabled: true, minuteInterval: 1 });
  await userEvent.press(screen.getByRole('button', { name: 'increase time with one minute' }));
  await userEvent.type(hour(), '9');
  expect(given).toEqual([]);
});
