import { screen } from '@testing-library/react-native';
import { processColor, StyleSheet } from 'react-native';
import { renderWithApp } from '../testing/renderWithApp';
import { Badge } from './Badge';
import { InfoTag } from './InfoTag';
import { ErrorOutline18Icon } from './icons';
import { type DeviationLevel, TravelTag } from './TravelTag';
import { theme } from './theme';

const { colors } = theme;
const styles = () =>
  screen.container.queryAll(({ props }) => Boolean(props.style)).map(({ props }) => StyleSheet.flatten(props.style));

test('a badge without colorScheme is grey; its icon has the colour of the text', async () => {
  await renderWithApp(
    <Badge testID="pill" variant="outline" colorScheme="light-blue" icon={<ErrorOutline18Icon color="pine" />}>
      New
    </Badge>,
  );
  const pill = () => StyleSheet.flatten(screen.getByTestId('pill').props.style);
  expect(pill()).toMatchObject({ borderWidth: 1, borderColor: colors.ocean, paddingLeft: 6, paddingRight: 12 });
  const [path] = screen.container.queryAll(({ type }) => type === 'RNSVGPath');
  expect(path?.props.fill.payload).toBe(processColor(colors.darkBlue));
  await screen.rerender(<Badge testID="pill">New</Badge>);
  expect(pill()).toMatchObject({ backgroundColor: colors.platinum, borderWidth: 0, minHeight: 24 });
});

test.each<[DeviationLevel, border: string | undefined, marked: boolean]>([
  ['critical', colors.brightRed, true],
  ['major', colors.golden, true],
  ['minor', undefined, true],
  ['info', undefined, true],
  ['none', undefined, false],
])('marks a travel tag with the deviation "%s"', async (deviationLevel, border, isMarked) => {
  await renderWithApp(<TravelTag variant="local-train" size="lg" title="L1" deviationLevel={deviationLevel} />);
  const borders = styles().filter(({ borderWidth }) => borderWidth === 1);
  expect(borders.map(({ borderColor }) => borderColor)).toEqual(border ? [border] : []);
  expect(styles().filter(({ top, right }) => top === -10 && right === -11)).toHaveLength(isMarked ? 1 : 0);
});

test('a walk tag shows only its minutes; an info tag without a title only its icon', async () => {
  await renderWithApp(
    <TravelTag variant="walk" size="sm" title="5">
      minutes
    </TravelTag>,
  );
  expect(screen.getByText('5')).toBeOnTheScreen();
  expect(screen.queryByText('minutes')).toBeNull();
  await screen.rerender(<InfoTag variant="tram" size="sm" />);
  expect(screen.queryByText(/./)).toBeNull();
});
