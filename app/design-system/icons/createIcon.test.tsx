/*
 * Draws three small icons and looks at the native elements that react-native-svg produces, not at
 * the props given to its components. That way colours, sizes and mask names are checked after the
 * library has processed them. Colours arrive as numbers and are turned back into hex for
 * comparison.
 */
import { screen } from '@testing-library/react-native';
import { createRef } from 'react';
import Svg from 'react-native-svg';
import { renderWithApp } from '../../testing/renderWithApp';
import { theme } from '../theme';
import { createIcon, type IconProps } from './createIcon';

const Plain = createIcon('Plain18Icon', 18, 19, 'M0 0H9V9Z');
const Unscaled = createIcon('Unscaled18Icon', 18, 19, 'M0 0H9V9Z', false);
/**
 * Mixes what must keep its colour, the circle, with what follows the icon: the line by "theme",
 * the outer path by default.
 */
const Mixed = createIcon('Mixed18Icon', 18, 18, [
  { type: 'mask', id: 'ring', fill: 'white', shapes: [{ type: 'path', d: 'M0 0H9V9Z', fill: 'white' }] },
  { type: 'path', d: 'M0 0H9V9Z', mask: 'ring' },
  { type: 'circle', cx: 9, cy: 9, r: 4, fill: '#E5A80C' },
  { type: 'line', x1: 1, y1: 1, x2: 5, y2: 1, stroke: 'theme' },
]);

const find = (type: string) => screen.container.queryAll((element) => element.type === type).map(({ props }) => props);
/**
 * The number holds the alpha in its top byte, which the remainder removes: 0xFF2B2B2C becomes
 * "#2B2B2C". Padding keeps leading zeros.
 */
const toHex = ({ payload }: { payload: number }) =>
  `#${(payload % 2 ** 24).toString(16).padStart(6, '0').toUpperCase()}`;

// Just names from the theme count, so even a valid hex colour gets the fallback. "toString" exists
// on every plain object and must not be taken for a colour, and null doesn't trigger the default
// as undefined does.
test.each<[given: unknown, drawn: string]>([
  [undefined, theme.colors.darkGrey],
  ['white', '#FFFFFF'],
  ['linjetag.ferge', theme.colors['linjetag.ferge']],
  ['#FF0000', '#2B2B2C'],
  ['noSuchColour', '#2B2B2C'],
  ['toString', '#2B2B2C'],
  ['', '#2B2B2C'],
  [null, '#2B2B2C'],
])('the colour %p draws %s', async (color, drawn) => {
  await renderWithApp(<Plain color={color as string} />);
  expect(find('RNSVGPath').map(({ fill }) => toHex(fill))).toEqual([drawn.toUpperCase()]);
});

// A size in a style object wins over the prop, and 0 is a real size, while null gives the default.
// A style array isn't looked into, so the last row keeps the width 20 and the natural height 19.
test.each<[given: IconProps, width: number, height: number]>([
  [{}, 18, 19],
  [{ width: 60 }, 60, 19],
  [{ width: 0, height: 40 }, 0, 40],
  [{ width: null as never }, 18, 19],
  [{ width: 20, height: 20, style: { width: 40 } }, 40, 20],
  [{ width: 20, style: { width: 0, height: 30 } }, 0, 30],
  [{ width: 20, style: [{ width: 40, height: 40 }] }, 20, 19],
])('an icon with %p is %d by %d', async (props, width, height) => {
  await renderWithApp(<Plain {...props} />);
  expect(find('RNSVGSvgView')).toEqual([expect.objectContaining({ width, height, vbWidth: 18, vbHeight: 19 })]);
});

test('an icon without a canvas keeps its natural size on a larger surface', async () => {
  await renderWithApp(<Unscaled width={60} height={60} />);
  const [surface] = find('RNSVGSvgView');
  expect(surface).toMatchObject({ width: 60, height: 60 });
  // Without a view box nothing stretches the path to the surface.
  expect(surface?.vbWidth).toBeUndefined();
});

test('keeps fixed colours, and names masks after their icon', async () => {
  await renderWithApp(<Mixed color="white" />);
  expect(find('RNSVGCircle').map(({ fill }) => toHex(fill))).toEqual(['#E5A80C']);
  expect(find('RNSVGLine').map(({ stroke }) => toHex(stroke))).toEqual(['#FFFFFF']);
  expect(find('RNSVGMask')).toEqual([expect.objectContaining({ name: 'Mixed18Icon-ring' })]);
  // The path inside the mask comes first and has no mask itself.
  expect(find('RNSVGPath').map(({ mask }) => mask)).toEqual([undefined, 'Mixed18Icon-ring']);
});

test('passes the ref to the drawing, and layout props and test ID to the box', async () => {
  const ref = createRef<Svg>();
  await renderWithApp(<Plain ref={ref} testID="box" color="white" width={30} marginLeft={1} alignSelf="center" />);
  expect(ref.current).toBeInstanceOf(Svg);
  const { props } = screen.getByTestId('box');
  expect(props.style).toEqual([{ marginLeft: theme.spacing[1], alignSelf: 'center' }, undefined]);
  // Neither colour nor width may reach the box, and the margin has moved into its style.
  expect(Object.keys(props).sort()).toEqual(['children', 'style', 'testID']);
});
