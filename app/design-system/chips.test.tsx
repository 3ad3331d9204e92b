/*
 * Presses chips by their role and reads the resulting style from the box with the test ID. Covered
 * are a chip that keeps its own state, one whose owner decides, and a filter chip that reports its
 * removal. Expected values come from the theme, so they also check that style names are resolved.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderWithApp } from '../testing/renderWithApp';
import { ChoiceChip } from './ChoiceChip';
import { FilterChip } from './FilterChip';
import { CloseFill18Icon } from './icons';
import { theme } from './theme';

const { colors, borderRadii } = theme;
const box = () => StyleSheet.flatten(screen.getByTestId('box').props.style);

test('a chip without isChecked changes its own state and look when pressed', async () => {
  const onChange = jest.fn();
  await renderWithApp(
    <ChoiceChip testID="box" variant="floating" onChange={onChange}>
      Monday
    </ChoiceChip>,
  );
  const chip = screen.getByRole('checkbox');
  expect(box()).toMatchObject({ backgroundColor: colors.white, borderColor: colors.silver, borderWidth: 1 });
  // A bare "pressIn" holds the chip in its pressed look: the outer border grows from 1 to 2 and
  // turns transparent.
  await fireEvent(chip, 'pressIn');
  expect(box()).toMatchObject({ backgroundColor: colors.mint, borderColor: colors.transparent, borderWidth: 2 });
  // Ends the pressed look before the real press. The single call expected below shows that this
  // pair of events doesn't count as a press.
  await fireEvent(chip, 'pressOut');
  await userEvent.press(chip);
  expect(onChange.mock.calls).toEqual([[true]]);
  expect(chip).toBeChecked();
  expect(box()).toMatchObject({ backgroundColor: colors.pine, borderRadius: borderRadii.sm });
});

// The chip reports the value it would get, true, but goes on showing the false it was given.
test('a chip whose owner ignores the change stays as it is', async () => {
  const onChange = jest.fn();
  await renderWithApp(<ChoiceChip isChecked={false} onChange={onChange} />);
  await userEvent.press(screen.getByRole('checkbox'));
  expect(onChange.mock.calls).toEqual([[true]]);
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

test('a disabled chip keeps the corners of its state, without a shadow', async () => {
  await renderWithApp(<ChoiceChip testID="box" variant="floating" isDisabled defaultChecked />);
  // The small corners come from the checked state, which the disabled colours don't touch.
  expect(box()).toMatchObject({ backgroundColor: colors['blackAlpha.100'], borderRadius: borderRadii.sm });
  expect(box().elevation).toBeUndefined();
});

// Spacing 2 is 12 dp. An empty text still draws a text element, but without a gap, while a missing
// child draws none, hence the empty list.
test.each([
  ['Monday', [12]],
  ['', [0]],
  [undefined, []],
])('the text %p has the right distance from the icon', async (children, margins) => {
  const icon = { default: <CloseFill18Icon />, checked: <CloseFill18Icon /> };
  await renderWithApp(<ChoiceChip icon={icon}>{children}</ChoiceChip>);
  const texts = screen.container.queryAll(({ type }) => type === 'Text');
  expect(texts.map(({ props }) => StyleSheet.flatten(props.style).marginLeft)).toEqual(margins);
});

test('a disabled filter chip looks the same and ignores presses', async () => {
  const onRemove = jest.fn();
  const draw = (isDisabled: boolean) => (
    <FilterChip testID="box" variant="floating" isDisabled={isDisabled} onRemove={onRemove}>
      Train
    </FilterChip>
  );
  await renderWithApp(draw(true));
  await userEvent.press(screen.getByRole('button'));
  expect(onRemove).not.toHaveBeenCalled();
  // Pine is the ground of a checked chip; the grey of a disabled one must not replace it.
  expect(box().backgroundColor).toBe(colors.pine);
  await screen.rerender(draw(false));
  await userEvent.press(screen.getByRole('button'));
  expect(onRemove).toHaveBeenCalledTimes(1);
});
