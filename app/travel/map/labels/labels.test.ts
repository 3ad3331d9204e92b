import { setLanguage } from '../../../core/texts/currentLanguage';
import type { Leg } from '../../legs/Leg';
import { getRectXPosition, getViewBoxWidth, getWidth, type LabelLook } from './labelGeometry';
import { getLegsWithMarkerInfo, getVerticalAlignment } from './markerLabels';

const legs = (...modes: string[]) => ({ legs: modes.map((mode) => ({ mode }) as Leg) });

test.each([
  ['a single train', ['TRAIN'], ['TRAIN'], []],
  ['a walk to a train', ['WALK', 'TRAIN'], ['WALK', 'TRAIN'], ['hidden']],
  ['three kinds of vehicles', ['WALK', 'BUS', 'TRANSFER', 'TRAIN', 'METRO'], ['BUS', 'TRAIN'], Array(3).fill('hidden')],
  ['a last walk', ['TRAIN', 'TRANSFER', 'TRAIN', 'WALK'], ['TRAIN', 'WALK'], ['hidden', 'arrival']],
])('the labels on a zoomed-out map: %s', (_name, modes, shown, others) => {
  const [first, ...rest] = getLegsWithMarkerInfo(legs(...modes));
  expect(first).toEqual({ modalitiesOnZoomOut: shown });
  expect(rest).toEqual(
    others.map((other) =>
      other === 'hidden' ? { shouldHideOnZoomOut: true } : { shouldCombineWalkWithArrivalOnZoomOut: true },
    ),
  );
});

test('puts the labels of start and end on the outer side of the journey', () => {
  expect([getVerticalAlignment(true, false, true), getVerticalAlignment(false, true, true)]).toEqual(['top', 'bottom']);
  expect([getVerticalAlignment(true, true, false), getVerticalAlignment(false, true, false)]).toEqual([
    'bottom',
    'top',
  ]);
});

const plain = { transportMode: undefined, hasSeveralModes: false, shouldCombine: false, isZoomedIn: true };

test.each<[string, Partial<LabelLook>]>([
  ['Ankomst', {}],
  ['Start', { transportMode: 'TRAIN' }],
  ['Start', { transportMode: 'TRAIN', hasSeveralModes: true, isZoomedIn: false }],
  ['Change', { transportMode: 'TRAIN' }],
  ['Walk', { transportMode: 'WALK' }],
  ['Arrival', { transportMode: 'WALK', shouldCombine: true, isZoomedIn: false }],
  ['Et langt navn på et hentested', {}],
])('the box of the label "%s" fits its canvas on either side (%#)', (text, more) => {
  setLanguage('en');
  const look = { ...plain, text, ...more };
  const [width, canvas] = [getWidth(look, 50), getViewBoxWidth(look, 50)];
  for (const side of ['left', 'right'] as const) {
    const middle = getRectXPosition(side, width, canvas);
    expect(middle - width / 2 - 1).toBeGreaterThanOrEqual(0);
    expect(middle + width / 2 + 1).toBeLessThanOrEqual(canvas);
  }
});
