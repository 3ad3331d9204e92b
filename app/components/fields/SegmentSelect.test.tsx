import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { SegmentSelect } from './SegmentSelect';

const layOut = (x: number, width: number) => ({ nativeEvent: { layout: { x, y: 0, width, height: 24 } } });

test('underlines the chosen text and its icon', async () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const values = [
    { value: 'now', text: 'Nå' },
    { value: 'later', text: 'Senere', icon: () => <View />, iconSize: 18 },
  ];
  const { rerender } = await renderWithApp(<SegmentSelect value="later" values={values} onChange={onChange} />);
  const [, button] = screen.getAllByRole('button');
  if (!button?.parent) throw new Error('The second option is missing');
  await fireEvent(button.parent, 'layout', layOut(180, 114));
  await fireEvent(button, 'layout', layOut(20, 74));
  await fireEvent(screen.getByText('Senere'), 'layout', layOut(24, 50));
  await act(() => jest.advanceTimersByTime(3000));
  const getLine = () => screen.container.queryAll(({ props }) => props.style?.borderBottomWidth === 2)[0]?.props.style;
  expect(getLine()).toMatchObject({ left: 200, width: 74 });

  await fireEvent.press(button);
  expect(onChange).toHaveBeenCalledWith('later');

  await rerender(<SegmentSelect value="another time" values={values} onChange={onChange} />);
  expect(getLine()).toMatchObject({ width: 0 });
  jest.useRealTimers();
});
