import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { usePages } from './usePages';

let turn: (width: number) => void;
let next: () => void;
const scrollTo = jest.fn();

function Pages() {
  const [width, setWidth] = useState(390);
  turn = setWidth;
  const { pager, index, goTo, onScroll } = usePages(width);
  next = () => goTo(index + 1);
  pager.current = { scrollTo } as unknown as ScrollViewInstance;
  return (
    <View accessibilityLabel={`Side ${index}`}>
      <ScrollView testID="pages" onScroll={onScroll} />
    </View>
  );
}

const scroll = (x: number, width: number) =>
  fireEvent.scroll(screen.getByTestId('pages'), {
    nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width, height: 100 } },
  });

test('stays on the same page when the phone is turned', async () => {
  await renderWithApp(<Pages />);
  await scroll(2 * 390, 390);
  await scroll(300, 844); // the window is wide already, the pages aren't
  expect(screen.getByLabelText('Side 2')).toBeOnTheScreen();
  await act(() => turn(844));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * 844, animated: false });
  await act(() => turn(390));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * 390, animated: false });
});

test('turns one page for each of two quick presses, and follows a swipe back', async () => {
  await renderWithApp(<Pages />);
  await act(() => next());
  await scroll(40, 390);
  await act(() => next());
  for (const x of [90, 300, 500]) await scroll(x, 390);
  expect(screen.getByLabelText('Side 2')).toBeOnTheScreen();
  await scroll(400, 390);
  expect(screen.getByLabelText('Side 1')).toBeOnTheScreen();
  await scroll(780, 390);
  expect(screen.getByLabelText('Side 2')).toBeOnTheScreen();
});
