/*
 * Checks the sums on broken words apart from the text that uses them. The test hands over invented
 * lines, since nothing is laid out here. The second test is one long sequence: a report may change
 * the stored size, and the next step starts from there.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { Text } from '../Text';
import { getRoomForWords } from './useWholeWords';

// Of a broken word, just the piece before its first break counts: "Sviger", "foreld", "rene" gives
// 6 / (6 + 6 + 4). A break after a space, dash, slash or soft hyphen splits no word, and addresses
// are left out, so those rows give 1.
test.each([
  [['Bestemo', 'r'], 7 / 8],
  [['Til ', 'Svigerf', 'oreldre ', 'i dag'], 7 / 14],
  [['Sviger', 'foreld', 'rene'], 6 / 16],
  [['Reis til ', 'bestemor.'], 1],
  [['Oslo S–', 'Bergen/', 'Flåm, ', 'person\u00AD', 'vern'], 1],
  [['Les mer på www.exam', 'ple.com'], 1],
  [[], 1],
])('tells how much of the longest word fits on a line: %j', (lines, expected) => {
  expect(getRoomForWords(lines)).toBe(expected);
});

test('shrinks a text until its words fit, unless they never do', async () => {
  const draw = (name: string, minutes = 5) => (
    <Text variant="sm">
      {`Om ${minutes} min. til `}
      <Text variant="sm">{name}</Text>
    </Text>
  );
  const { rerender } = await renderWithApp(draw('svigerforeldrene'));
  const tell = (...lines: string[]) =>
    fireEvent(screen.getByText(/^Om /), 'textLayout', { nativeEvent: { lines: lines.map((text) => ({ text })) } });
  const getSizes = () =>
    [/^Om /, /^(sviger|barne)/].map((text) => StyleSheet.flatten(screen.getByText(text).props.style).fontSize);
  const usual = getSizes();
  const smaller = usual.map((size) => size * 0.875);
  // 14 of 16 letters fit, so the size becomes 0.875, above the minimum of 0.75. The next report
  // finds the word whole and changes nothing.
  await tell('Om 5 min. til ', 'svigerforeldre', 'ne');
  await tell('Om 5 min. til ', 'svigerforeldrene');
  expect(getSizes()).toEqual(smaller);
  await rerender(draw('svigerforeldrene', 4));
  expect(getSizes()).toEqual(smaller);
  const turnPhone = jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 844, height: 390, scale: 3, fontScale: 1 });
  // The width now differs from the one at the last render, so a shrunk text starts again at full
  // size.
  await tell('Om 4 min. til svigerforeldrene');
  expect(getSizes()).toEqual(usual);
  turnPhone.mockRestore();
  await tell('Om 4 min. til ', 'svigerforeldre', 'ne');
  expect(getSizes()).toEqual(smaller);
  await rerender(draw('barnebarnsbarnets'));
  expect(getSizes()).toEqual(usual);
  // 6 of 17 letters would need a scale of about 0.35, below the minimum, so the word stays broken
  // at full size.
  await tell('Om 5 min. til ', 'barneb', 'arnsbarnets');
  expect(getSizes()).toEqual(usual);
});
