import { screen } from '@testing-library/react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { TrainLine } from './TrainLine';

const colors = { background: '00685E', text: 'FFEE00' };

test.each([
  ['ABCDEFGHI', undefined, 'ABCDEFGHI'],
  ['ABCDEFGHIJ', undefined, 'ABCDEFGH…'],
  ['R10X', 3, 'R1…'],
])('shortens %s with maxLength %s', async (name, maxLength, shown) => {
  await renderWithApp(<TrainLine name={name} colors={colors} maxLength={maxLength} />);
  expect(screen.getByText(shown)).toHaveStyle({ color: '#FFEE00' });
});

test('accepts only colours of six hexadecimal digits', async () => {
  await renderWithApp(<TrainLine name="R10" colors={{ background: 'red', text: '12345G' }} />);
  expect(screen.getByText('R10')).toHaveStyle({ color: '#fff' });
});

test('draws nothing without a name', async () => {
  await renderWithApp(<TrainLine name="" colors={colors} finalDestinationOfLine="Bergen" showDeviationIcon />);
  expect(screen.queryByText('Bergen')).toBeNull();
});
