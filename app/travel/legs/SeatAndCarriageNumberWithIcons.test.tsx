import { screen } from '@testing-library/react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { SeatAndCarriageNumberWithIcons } from './SeatAndCarriageNumberWithIcons';

test.each([
  [5, [32], ['Vogn 5, sete 32']],
  [3, [0], ['Vogn 3, sete -']],
  [3, [], ['Vogn 3, sete -']],
  [undefined, [7], ['Vogn -, sete 7']],
  [3, [10, 9, 2], ['Vogn 3, sete ', '2, 9, 10']],
  [undefined, [null], []],
])('shows car %s and seats %j', async (carNumber, seatNumbers, texts) => {
  await renderWithApp(<SeatAndCarriageNumberWithIcons carNumber={carNumber} seatNumbers={seatNumbers} />);
  expect(screen.queryAllByText(/./).map((text) => text.props.children)).toEqual(texts);
});
