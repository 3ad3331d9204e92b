import { motif, stroked } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, corner, cut, disc, keep, line, move, outline, type Point, pill, ring, scale, solid, turn } from '../shapes.ts';
import { ticket } from './things.ts';

/** Radius of the round frame by size. */
const ROUND = { 18: 7.5, 24: 9, 30: 12 } as const;

/** A ticket whose lower left side carries a symbol in a ring: the ring's distance from the edges and its radius. */
const BADGES = { 18: [5, 4], 24: [7, 4.5], 30: [8, 6] } as const;
const badged = (subject: string, draw: (x: number, y: number, n: number) => SkPath) =>
  motif(subject, BADGES, ([x, r], isFill, n) => {
    const y = n - x;
    return add(cut(ticket(isFill, n), disc(x, y, r - 0.5)), ring(x, y, r), draw(x, y, n));
  });

/** P, D and F, one high. */
const LETTERS = [
  cut(area('M0 0H0.49A0.3125 0.3125 0 0 1 0.49 0.625H0.2V1H0Z'), area('M0.2 0.167H0.49A0.146 0.146 0 0 1 0.49 0.458H0.2Z')),
  cut(area('M0 0H0.36A0.5 0.5 0 0 1 0.36 1H0Z'), area('M0.2 0.167H0.36A0.333 0.333 0 0 1 0.36 0.833H0.2Z')),
  add(box(0, 0, 0.2, 1), box(0, 0, 0.7, 0.167), box(0, 0.42, 0.63, 0.587)),
] as const;

/** An arrow that turns back to the left around what is paid back: its radius, weight and arms when filled, and the arms of the line. */
const TURNS = { 18: [6.5, 1.5, 3, 2.5], 24: [8.5, 2, 3.75, 3], 30: [11, 2, 4.5, 3.75] } as const;
function back(isFill: boolean, n: number): SkPath {
  const [r, weight, long, short] = TURNS[n as 18];
  const [c, w, arm, side] = [n / 2, isFill ? weight : 1, isFill ? long : short, r * Math.SQRT1_2];
  const [x, y] = [c - side, c - side];
  return add(line(`M${c - r} ${c}A${r} ${r} 0 1 0 ${x} ${y}`, w), line([[x, y - arm], [x, y], [x + arm, y]], w));
}
/** K and r, four high. */
const KR = add(
  line('M0.45 0V4M3 0L0.5 2.7M1.4 1.9L3.1 4', 0.9, { cap: 'BUTT' }),
  line('M4.25 4V1.2M4.25 2.8C4.25 1.9 4.8 1.5 5.8 1.65', 0.8, { cap: 'BUTT' }),
);

export const motifs = [
  badged('TicketAdd', (x, y, n) => {
    const half = { 18: 2, 24: 2.5, 30: 3.5 }[n as 18];
    return add(pill(x - half, y - 0.5, x + half, y + 0.5), pill(x - 0.5, y - half, x + 0.5, y + half));
  }),

  badged('TicketPeriod', (x, y, n) => {
    const [long, short] = ({ 18: [2, 1], 24: [2.5, 1], 30: [3.5, 1.5] } as const)[n as 18];
    return line([[x, y - long], [x, y], [x + short, y + short]], 1, { join: n === 30 ? 'MITER' : 'ROUND' });
  }),

  badged('TicketZone', (x, y, n) => {
    // where the line starts, half the distance between its outer runs, and the dots
    const [start, high, dot, r] = ({ 18: [0.5, 1.5, 1, 0.5], 24: [0, 1.5, 1.5, 0.6], 30: [-0.5, 2.5, 2, 0.6] } as const)[n as 18];
    const bend = high / 2;
    const way = `M${x + start} ${y - high}H${x + 0.75}A${bend} ${bend} 0 0 1 ${x + 0.75} ${y}H${x - 0.75}A${bend} ${bend} 0 0 0 ${x - 0.75} ${y + high}H${x - start}`;
    return add(line(way), disc(x - dot, y - high, r), disc(x + dot, y + high, r));
  }),

  badged('TicketLocation', (x, y, n) => {
    const [w, h, dot] = ({ 18: [3, 4.1, 0], 24: [4, 5.2, 0.5], 30: [5, 6.8, 0.75] } as const)[n as 18];
    const [r, top] = [w / 2, y - h / 2];
    const pin = area(`M${x - r} ${top + r}A${r} ${r} 0 0 1 ${x + r} ${top + r}C${x + r} ${top + 0.65 * h} ${x + 0.4 * r} ${top + 0.85 * h} ${x} ${top + h}C${x - 0.4 * r} ${top + 0.85 * h} ${x - r} ${top + 0.65 * h} ${x - r} ${top + r}Z`);
    return add(outline(pin), dot > 0 && disc(x, top + r, dot));
  }),

  // height of the letters, the gaps between them
  motif('TicketPdf', { 18: [3.05, 0.76, 0.69], 24: [3.93, 0.99, 0.96], 30: [5.33, 0.76, 0.79] } as const, ([high, ...gaps], isFill, n) => {
    const [p, d, f] = LETTERS;
    const [second, third] = [0.8 * high + gaps[0], 1.66 * high + gaps[0] + gaps[1]];
    const word = add(scale(p, high), move(scale(d, high), second, 0), move(scale(f, high), third, 0));
    return ticket(isFill, n, move(word, (n - third - 0.7 * high) / 2, (n - high) / 2));
  }).filter(({ name }) => name !== 'TicketPdfOutline24Icon'),

  // an inspector: height and radius of the head; half the cap, its top, the lower edge of its band, reach of the peak; height and half width of the shoulders; half the tie's knot, its ends, top of the blade
  motif(
    'TicketControl',
    {
      18: { head: [7.25, 2.75], cap: [2.5, 3.5, 6.5, 1.5], bust: [10.5, 4], tie: [0.5, 11.5, 12.5, 13.5] },
      24: { head: [9.75, 3.25], cap: [3, 5.25, 8.5, 2], bust: [14, 5], tie: [0.5, 15, 16, 17] },
      30: { head: [11.5, 4.5], cap: [4, 5.5, 10, 2], bust: [17.5, 6.5], tie: [1, 18.5, 20, 21] },
    } as const,
    ({ head: [y, r], cap: [half, top, band, peak], bust: [shoulders, wide], tie: [knot, k0, k1, blade] }, isFill, n) => {
      const [c, R] = [n / 2, ROUND[n as 18]];
      const crown = box(c - half, top, c + half, band, [corner(n), corner(n), 0, 0]);
      const bill = pill(c - half - peak, band - 1, c + half, band);
      const torso = area([[c - wide, shoulders, corner(n)], [c + wide, shoulders, corner(n)], [c + wide + 2, n + 2], [c - wide - 2, n + 2]]);
      const tie = [box(c - knot, k0, c + knot, k1, [0, 0, 0.3, 0.3]), area([[c - 0.3, blade], [c + 0.3, blade], [c + knot + 0.7, n], [c - knot - 0.7, n]])];
      const body = isFill ? cut(torso, tie) : cut(add(outline(torso), keep(torso, add(tie.map((part) => line(part, 2))))), tie);
      const face = cut(ring(c, y, r), box(0, 0, n, band - 0.5));
      return add(ring(c, c, R), keep(body, disc(c, c, R - 0.5)), face, solid(isFill, crown), bill);
    },
  ),

  // half the card's width and height, top of its stripe
  motif('RefundCard', { 18: [4, 3, 9], 24: [5, 4, 12], 30: [7, 5, 15] } as const, ([half, high, stripe], isFill, n) => {
    const c = n / 2;
    const card = solid(isFill, box(c - half, c - high, c + half, c + high, corner(n)), box(c - half, stripe, c + half, stripe + 1));
    return isFill && n === 24 ? [back(isFill, n), card] : add(back(isFill, n), card);
  }),

  motif('RefundKrone', { 18: 1.1, 24: 1.5, 30: 1.9 }, (k, isFill, n) => add(back(isFill, n), move(scale(KR, k), n / 2 - 2.95 * k, n / 2 - 2 * k))),

  // radius of the seal, its points and how deep they are; reach of the slash, the rings' distance and radius
  motif('Ladderfare', { 18: [8, 10, 0.74, 2.2, 2.3, 1.5], 24: [10, 13, 0.8, 3, 2.8, 2], 30: [13, 13, 0.8, 4, 3.7, 2.5] } as const, ([R, count, dent, reach, away, r], isFill, n) => {
    const c = n / 2;
    const corners = Array.from({ length: 2 * count }, (_, index): Point => {
      const [angle, radius] = [(index * Math.PI) / count, index % 2 ? R * dent : R + 0.4];
      return [c + radius * Math.sin(angle), c - radius * Math.cos(angle), index % 2 ? 0 : 0.5];
    });
    return solid(isFill, area(corners), line([[c - reach, c + reach], [c + reach, c - reach]]), ring(c - away, c - away, r), ring(c + away, c + away, r));
  }),

  // the card lying, then turned: length, width, corner; distance of the snowflake from the middle, its arm, root and reach of its twigs; the stripe
  motif(
    'Skicard',
    {
      18: { card: [15, 9.4, 1.5], flake: [2, 3, 2, 1.4, 0.6], stripe: [3.4, 5.4] },
      24: { card: [18, 11.2, 2], flake: [2.5, 4, 1.6, 1.5, 1.5], stripe: [4.4, 6.4] },
      30: { card: [24, 15, 2], flake: [3.5, 6, 2.8, 2, 2], stripe: [6, 8.8] },
    } as const,
    ({ card: [l, w, r], flake: [away, arm, root, across, along], stripe: [s0, s1] }, isFill, n) => {
      const [c, m] = [n / 2, n / 2 - away];
      const twigs = add(line([[m, m], [m, m - arm]]), line([[m - across, m - root - along], [m, m - root], [m + across, m - root - along]]));
      const arms = n === 30 ? add(twigs, line([[m, m], [m + 1.9, m + 1.9]])) : twigs;
      const flake = add([0, 90, 180, 270].map((angle) => turn(arms, angle, m, m)));
      const band = (x0: number, x1: number, end: number) => turn(box(c + x0, c - w / 2 + end, c + x1, c + w / 2 - end), 45, c, c);
      const card = turn(box(c - l / 2, c - w / 2, c + l / 2, c + w / 2, r), 45, c, c);
      if (!isFill) return add(outline(card), flake, band(s0 - 0.5, s0 + 0.5, 0.5), band(s1 - 0.5, s1 + 0.5, 0.5));
      if (n === 30) return [outline(card), cut(card, flake, band(s0, s1, 0.5))];
      return cut(card, flake, band(s0, s1, 1));
    },
  ),

  // radius of the middle; the bead's radius, its distance from the middle, and the radius of the bead that is a ring
  motif('Tokens', { 18: [3, 1.5, 5, 1.75], 24: [3.5, 2, 6, 2], 30: [4.5, 2.5, 8, 2.5] } as const, ([r, bead, away, eye], isFill, n) => {
    const [c, R] = [n / 2, ROUND[n as 18]];
    const at = c + away;
    if (!isFill) return add(cut(ring(c, c, R), disc(at, at, eye - 0.5)), ring(at, at, eye), ring(c, c, r));
    if (n !== 24) return add(ring(c, c, R), disc(at, at, bead), disc(c, c, r));
    const dot = (x: number, radius: number) => ({ type: 'circle', cx: x, cy: x, r: radius, fill: 'theme', stroke: 'theme' }) as const;
    const { strokeLinecap: _butt, ...band } = stroked('M19.17 16.57A8.5 8.5 0 1 0 16.57 19.17');
    return [dot(c, r - 0.5), band, dot(at, bead - 0.5)];
  }),

  // the wallet's edges; the clasp's left and right end, half its height; the notes' zigzag
  motif(
    'Wallet',
    {
      18: { edges: [5, 5.5, 13, 12.5], clasp: [9, 13], Fill: 1.5, Outline: 1.5, notes: [] },
      24: { edges: [7, 9, 17, 17], clasp: [11.5, 17.5], Fill: 1.5, Outline: 1.5, notes: [[7.6, 9.7], [9.7, 7.5], [11.4, 9.2], [13, 7.5], [15, 9.5]] },
      30: { edges: [8, 11, 22, 21], clasp: [14.5, 22.5], Fill: 1.5, Outline: 2, notes: [[10, 11.5], [12.7, 8.5], [15.1, 11.1], [17.5, 8.5], [20, 11.5]] },
    } as const,
    ({ edges: [x0, y0, x1, y1], clasp: [t0, t1], notes, ...k }, isFill, n) => {
      const [c, R, half, y] = [n / 2, ROUND[n as 18], isFill ? k.Fill : k.Outline, (y0 + y1) / 2];
      const end = isFill && n === 18 ? 1.25 : half;
      const far = n === 18 ? 0 : half;
      const tab = box(t0, y - half, t1, y + half, [end, far, far, end]);
      const wallet = add(cut(outline(box(x0, y0, x1, y1, corner(n))), tab), outline(tab), notes.length > 0 && line(notes, 1, { join: 'ROUND' }));
      return isFill ? [ring(c, c, R), cut(disc(c, c, R), wallet)] : add(ring(c, c, R), wallet);
    },
  ),
];
