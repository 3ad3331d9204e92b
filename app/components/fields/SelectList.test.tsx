import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { poseAs } from '../../testing/readAloud';
import { renderWithApp } from '../../testing/renderWithApp';
import { SelectList } from './SelectList';

// Jest resolves the iOS files, so the Android ones are named here.
jest.mock('@react-native-picker/picker/dist/commonjs/PickerAndroid', () =>
  jest.requireActual('@react-native-picker/picker/js/PickerAndroid.android'),
);

afterEach(() => jest.restoreAllMocks());

const options = [
  { value: 'WINDOW', label: 'Vindu' },
  { value: 'AISLE', label: 'Midtgang' },
];

/** Keeps its choice when the traveller turns back to none. */
function Wish() {
  const [value, setValue] = useState('WINDOW');
  const choose = (chosen: string) => chosen && setValue(chosen);
  return <SelectList value={value} options={options} placeholder="Plass" doneText="Ferdig" onChange={choose} />;
}

test('on Android, shows the kept choice again if the owner ignores a new one', async () => {
  poseAs('android');
  await renderWithApp(<Wish />);
  const getList = () => screen.getByLabelText(/^Plass/);
  const pick = (position: number) => fireEvent(getList(), 'select', { nativeEvent: { position } });
  await pick(2);
  const list = screen.getByLabelText('Plass, Midtgang');
  await pick(0);
  // The phone's list now shows "no choice" and can't be turned back, so it must be replaced.
  expect(getList()).not.toBe(list);
  expect(getList()).toHaveProp('selected', 2);
});

test('on an iPhone, counts a choice that the wheel reports after “Ferdig” was pressed', async () => {
  await renderWithApp(<Wish />);
  await fireEvent.press(screen.getByRole('button', { name: 'Vindu' }));
  const [wheel] = screen.container.queryAll(({ type }) => type === 'RNCPicker');
  await fireEvent.press(screen.getByText('Ferdig'));
  await act(async () => wheel?.props.onChange({ nativeEvent: { newIndex: 2, newValue: 'AISLE' } }));
  screen.getByRole('button', { name: 'Midtgang' });
});
