import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { settle } from '../../testing/settle';
import { SearchContainer } from './SearchContainer';

const onEdited = jest.fn();

const Screen = () => (
  <SearchContainer
    operatorFilter="VOVAV"
    onToAndFromSelected={() => {}}
    onStopsGone={() => {}}
    onEdited={onEdited}
    shouldOpenOnMount
  />
);

test('clearing a field counts as an edit', async () => {
  fakeNetwork(() => jsonResponse({}));
  await renderInStack({ Screen });
  await act(settle);
  const field = screen.getByLabelText('Reise fra');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, 'Ask');
  onEdited.mockClear();
  await fireEvent.press(screen.getByLabelText('Fjern tekst fra feltet'));
  expect(onEdited).toHaveBeenCalledTimes(1);
  expect(field).toHaveDisplayValue('');
});
