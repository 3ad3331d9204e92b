/*
 * Draws suitcases as Fill and Outline for 18, 24 and 30. The body comes from solid, which also
 * takes in the tag or the straps; then the tyres are added and the hubs cut. Handles and the badge
 * are added outside these cuts, so that none of them reaches them. Luggage at 30 goes another way:
 * largeTrolley returns a list of shapes instead of one path.
 */
import type { IconShape } from '../../../app/design-system/icons/IconShape.ts';
import { evenOdd, type Icon, motif, stroked } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, boxOf, corner, cut, disc, inner, keep, line, type Edges, outline, type Point, pill, ring, solid } from '../shapes.ts';

/** The tag is cut out of the Fill; in the Outline it hangs on a string. */
interface Tagged {
  hole: Edges;
  tag: Edges;
}

/**
 * Half the width is also the drop of the shoulders, so the roof slopes at 45 degrees and the edges
 * must be higher than half their width. The hole 9.5, 5.6, 11.5, 9 has its tip at 10.5, 5.6 and
 * its shoulders at y 6.6.
 */
const pentagon = ([x0, y0, x1, y1]: Edges, r = 0.25) => {
  const half = (x1 - x0) / 2;
  return area([[x0 + half, y0, r], [x1, y0 + half, r], [x1, y1, r], [x0, y1, r], [x0, y0 + half, r]]);
};
const tagOf = ({ hole, tag }: Tagged, isFill: boolean, top: number): SkPath => {
  if (isFill) return pentagon(hole);
  const middle = (tag[0] + tag[2]) / 2;
  // The string ends 0.7 below the tip, where the slopes are about 1.4 apart, so its square end of
  // 1 doesn't stick out of the tag.
  return add(outline(pentagon(tag)), box(middle - 0.5, top + 0.5, middle + 0.5, tag[1] + 0.7));
};
/**
 * A hub is 1 smaller than its tyre, so a rim of 1 stays if the tyres are added before the hubs are
 * cut; the other way round they would fill the holes.
 */
const wheelsOf = (wheels: readonly (readonly [number, number])[], n: number) => {
  const R = n === 30 ? 2 : 1.5;
  return { tyres: wheels.map(([x, y]) => disc(x, y, R)), hubs: wheels.map(([x, y]) => disc(x, y, R - 1)) };
};
/** A loop that stands on the body; the radius of its corners. */
const handleOf = ([x0, y0, x1, y1]: Edges, r = 0.5) => cut(box(x0, y0, x1, y1 + 0.5, [r, r, 0, 0]), box(x0 + 1, y0 + 1, x1 - 1, y1 + 1, [Math.max(0, r - 1), Math.max(0, r - 1), 0, 0]));

/** The large trolley is made of lines that the renderer draws, some of them twice. */
function largeTrolley(isFill: boolean): IconShape[] {
  const body = stroked(box(7.5, 7.5, 22.5, 24.5, 1.25));
  const [right, left] = [19, 11].map((cx): IconShape => ({ type: 'circle', cx, cy: 26, r: 1.5, stroke: 'theme' })) as [IconShape, IconShape];
  const handle = 'M12 7.5V2.5H18V7.5';
  // Without strokeLinecap the ends fall back to the default, in SVG a butt cap. In the Outline the
  // same line runs on from the handle's right post and round the tag.
  const { strokeLinecap: _butt, ...loop } = stroked(isFill ? handle : `${handle}V11L19 12V16H17V12L18 11`);
  if (!isFill) return [loop, body, right, left, right, left];
  return [body, right, left, loop, body, right, left, evenOdd(cut(box(7.5, 7.5, 22.5, 24.5, 1.25), pentagon([16.5, 9.6, 19.5, 15])))];
}

export const motifs: Icon[][] = [
  motif(
    'Luggage',
    {
      18: { body: [4, 4, 14, 15], handle: [7, 1, 11, 4], wheels: [[6.5, 15.5], [11.5, 15.5]], hole: [9.5, 5.6, 11.5, 9], tag: [9, 5.8, 12, 10] },
      24: { body: [6, 6, 18, 20], handle: [9, 2, 15, 6], wheels: [[8.5, 20.5], [15.5, 20.5]], hole: [13.5, 8.1, 15.5, 11.5], tag: [13, 8.3, 16, 13] },
      30: { body: [7, 7, 23, 25], handle: [11.5, 2, 18.5, 7], wheels: [], hole: [16.5, 9.6, 19.5, 15], tag: [16.5, 10, 19.5, 16] },
    } as const,
    ({ body, handle, wheels, ...k }, isFill, n): SkPath | IconShape[] => {
      // Only isFill is passed on: largeTrolley has its own coordinates, so a change to the row for
      // 30 doesn't show.
      if (n === 30) return largeTrolley(isFill);
      const { tyres, hubs } = wheelsOf(wheels, n);
      return add(handleOf(handle), cut(add(solid(isFill, boxOf(body, corner(n)), tagOf(k, isFill, body[1])), tyres), hubs));
    },
  ),

  // the badge's middle and radius, half its plus sign
  motif(
    'LuggagePlus',
    {
      18: { body: [5, 4, 14, 14], handle: [7.5, 1, 11.5, 4], wheels: [[11.5, 14.5]], badge: [5.5, 13.5, 3.5, 1.5], hole: [10, 5.6, 12, 9], tag: [9.5, 5.8, 12.5, 10] },
      24: { body: [7, 6, 18, 19], handle: [10, 2, 15, 6], wheels: [[15.5, 19.5]], badge: [7.5, 17.5, 4.5, 2.5], hole: [13.5, 8.1, 15.5, 11.5], tag: [13, 8.3, 16, 13] },
      30: { body: [9, 7, 23, 24], handle: [13, 2, 19, 7], wheels: [[19, 25]], badge: [9, 22, 6, 3], hole: [17, 9.6, 20, 15], tag: [17, 10.3, 20, 16] },
    } as const,
    ({ body, handle, wheels, badge: [x, y, r, half], ...k }, isFill, n) => {
      const { tyres, hubs } = wheelsOf(wheels, n);
      // The disc clears the case beneath the badge, 0.5 short of the ring's radius so that no gap
      // opens between them. Ring and plus must come afterwards, or the disc would erase them.
      const luggage = cut(add(solid(isFill, boxOf(body, corner(n)), tagOf(k, isFill, body[1])), tyres), hubs, disc(x, y, r - 0.5));
      return add(handleOf(handle), luggage, ring(x, y, r), pill(x - half, y - 0.5, x + half, y + 0.5), pill(x - 0.5, y - half, x + 0.5, y + half));
    },
  ),

  // a strap's middle, and its width in the Fill
  motif(
    'LuggageSpecial1',
    {
      18: { body: [2, 4, 16, 14], handle: [6.5, 2, 11.5, 4], wheel: [5, 14.5], strap: [5.5, 5.5, 1] },
      24: { body: [3, 6, 21, 18], handle: [9, 3, 15, 6], wheel: [6.5, 18.5], strap: [8.5, 8.5, 1] },
      30: { body: [3, 7, 27, 23], handle: [11.5, 3.5, 18.5, 7], wheel: [7.5, 24], strap: [9.5, 9.5, 2] },
    } as const,
    ({ body, handle, wheel: [x, y], strap: [at, , wide] }, isFill, n) => {
      const { tyres, hubs } = wheelsOf([[x, y], [n - x, y]], n);
      const half = isFill ? wide / 2 : 0.5;
      // The second strap mirrors the first: at 18, 5.5 gives 12.5. Stopping 1 short of the body's
      // edges keeps the slots of the Fill closed at both ends.
      const straps = [at, n - at].map((middle) => box(middle - half, body[1] + 1, middle + half, body[3] - 1));
      return add(handleOf(handle, corner(n)), cut(add(solid(isFill, boxOf(body, corner(n)), straps), tyres), hubs));
    },
  ),

  // the case clockwise from its lower left corner; the slot below the grip and its width
  motif(
    'LuggageSpecial2',
    {
      18: { body: [[2, 14, 1.25], [2, 9.9, 1.2], [9.75, 2.15, 1], [15.1, 3.2, 1.2], [16, 7.8, 3], [15.2, 14, 1.25]], slot: [[4.2, 9.4], [9.2, 4.4], 0.5], wheels: [[4.5, 14.5], [12.5, 14.5]], hole: [10, 4.6, 12, 8], tag: [9, 5.3, 12, 9.5] },
      24: { body: [[3, 19, 1.5], [3, 13.1, 1.5], [12.85, 3.25, 1.4], [19.8, 4.4, 1.5], [21.05, 10.5, 4], [20, 19, 1.5]], slot: [[6, 12.3], [12, 6.3], 1.1], wheels: [[6.5, 19.5], [16.5, 19.5]], hole: [13.5, 6.1, 15.5, 10], tag: [13, 7.3, 16, 12] },
      30: { body: [[3, 24, 1.75], [3, 16.3, 2], [15.9, 3.4, 1.6], [25.4, 4.9, 2], [27.05, 13, 5], [25.7, 24, 1.75]], slot: [[6.9, 15.3], [14.4, 7.8], 1.8], wheels: [[8, 25], [21, 25]], hole: [16, 7.6, 19, 13], tag: [15.5, 7.8, 19.5, 14] },
    } as const,
    ({ body, slot: [from, to, wide], wheels, ...k }, isFill, n) => {
      const shell = area(body as readonly Point[]);
      const { tyres, hubs } = wheelsOf(wheels, n);
      // The Outline gets a border along the slot, 1 wider on each side: at 18 a band of 2.5 from
      // which the slot of 0.5 is cut last.
      const [slot, around] = [line([from, to], wide), keep(inner(shell, 0.5), line([from, to], wide + 2))];
      // The case has no level lid, so the string hangs from the height of its top corner: 2.15 +
      // 0.3 at 18, to which tagOf adds 0.5.
      const top = body[2][1] + 0.3;
      return cut(add(solid(isFill, shell, tagOf(k, isFill, top), !isFill && around), tyres), hubs, slot);
    },
  ),
];
