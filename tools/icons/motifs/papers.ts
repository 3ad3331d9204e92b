/*
 * Draws a calendar, an open book, a coupon and a punched card as icons in Fill and Outline at 18,
 * 24 and 30. A table per size supplies the measures, and a drawing function turns them into
 * shapes. Fill mostly starts from a solid form and cuts details out, while Outline adds lines to
 * an edge. Symmetrical parts are derived from n, and the punched card is built lying straight and
 * turned as the last step.
 */
import { type Icon, motif, plain } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, corner, cut, keep, line, outline, pill, ring, soft, solid, turn } from '../shapes.ts';

export const motifs: Icon[][] = [
  // margin, foot of the header; rings, their top in the Outline and their foot; bars down and across with their ends
  motif(
    'Calendar',
    {
      18: { m: 2, top: 6, rings: [5.5, 12.5], up: 1, low: 4.5, columns: [7, 11], y: [7, 14], rows: [9, 12], x: [4.5, 13.5] },
      24: { m: 3, top: 8, rings: [6.5, 17], up: 2, low: 6, columns: [9, 15], y: [9, 19], rows: [12, 16], x: [6, 18] },
      30: { m: 4, top: 10, rings: [9, 21], up: 2.5, low: 7.5, columns: [11.5, 18.5], y: [11.5, 23.5], rows: [15, 20], x: [7.5, 22.5] },
    } as const,
    ({ m, top, rings, up, low, columns, y, rows, x }, isFill, n) => {
      const [end, r] = [n - m, corner(n)];
      const page = box(m, m, end, end, r);
      const days = [columns.map((at) => pill(at - 0.5, y[0], at + 0.5, y[1])), rows.map((at) => pill(x[0], at - 0.5, x[1], at + 0.5))];
      // In Fill the rings are cut out, so they start 2 above the page and leave notches open at
      // its top edge. In Outline they are drawn and start at up.
      const binder = rings.map((at) => pill(at - 0.5, isFill ? m - 2 : up, at + 0.5, low));
      // The field below the header is emptied to leave a frame 1 wide, its corner radius smaller
      // by 1 to run parallel to the page's. The bars are added after the cut, or they would vanish
      // with the field.
      if (isFill) return add(cut(page, binder, box(m + 1, top, end - 1, end - 1, [0, 0, r - 1, r - 1])), days);
      return add(outline(page), box(m + 1, top - 1, end - 1, top), binder, days);
    },
  ),

  /**
   * An open book: left edges of cover and pages; top of the pages where they arch, at their edge and at the spine; their
   * foot at the edge and at the spine; the cover's shoulder, foot and lowest point.
   */
  motif(
    'Chapter',
    {
      18: { x: [1.5, 3.5], top: [2.3, 3.4, 4.4], foot: [12.3, 13.6], cover: [5, 13.7, 15.1] },
      24: { x: [2.5, 4.5], top: [3.2, 4.6, 6], foot: [16.6, 18.2], cover: [6.5, 18.2, 20] },
      30: { x: [3, 5.5], top: [4, 5.6, 7.4], foot: [20.8, 22.8], cover: [8, 22.6, 25] },
    } as const,
    ({ x: [x0, x1], top: [arch, edge, dip], foot: [low, sag], cover: [shoulder, end, bottom] }, isFill, n) => {
      const c = n / 2;
      // Half the width of one page, so that x1 + q is the page's middle, where the curves have
      // their control points: at 24, 4.5 + 3.75 = 8.25.
      const q = (c - x1) / 2;
      // The arch is a control point that the curve doesn't reach: at 24 the page top passes y (4.6
      // + 2 * 3.2 + 6) / 4 = 4.25 at its middle. The right page uses n - x for the same points.
      const block = area(`M${x1} ${edge}Q${x1 + q} ${arch} ${c} ${dip}Q${n - x1 - q} ${arch} ${n - x1} ${edge}V${low}Q${n - x1 - q} ${low - 0.5} ${c} ${sag}Q${x1 + q} ${low - 0.5} ${x1} ${low}Z`);
      // Begins and ends 0.5 inside the pages' outer edges, so cover and pages overlap and join
      // without a seam.
      const cover = area(`M${x1 + 0.5} ${shoulder - 1.2}L${x0 + 0.5} ${shoulder - 0.3}Q${x0} ${shoulder - 0.1} ${x0} ${shoulder + 0.4}V${end - 0.5}Q${x0} ${end} ${x0 + 0.6} ${end}Q${x1 + q} ${end - 0.2} ${c} ${bottom}Q${n - x1 - q} ${end - 0.2} ${n - x0 - 0.6} ${end}Q${n - x0} ${end} ${n - x0} ${end - 0.5}V${shoulder + 0.4}Q${n - x0} ${shoulder - 0.1} ${n - x0 - 0.5} ${shoulder - 0.3}L${n - x1 - 0.5} ${shoulder - 1.2}Z`);
      const pages = cut(block, outline(block), box(c - 0.5, 0, c + 0.5, n));
      // The pages are cut last, so that neither the cover nor its outline remains inside them.
      const book = isFill ? cut(add(cover, block), pages) : cut(add(outline(cover), block), pages);
      return n === 18 ? plain(book) : book;
    },
  ),

  // edges and corner; depth of the bites, half their height; how far the perforation is from the right, its end at the top and its dashes; slash, rings and their radius
  motif(
    'Coupon',
    {
      18: { edges: [1, 3.5], bite: [1.5, 1], tear: 4, Fill: [5, [6.5, 8.5], [9.5, 11.5]], Outline: [5.5, [6.5, 8.5], [9.5, 11.5]], slash: [[9, 6.5], [6, 11.5]], rings: [[5.5, 7.5], [9.5, 10.5]], r: 1.5 },
      24: { edges: [2, 5.5], bite: [1.5, 1], tear: 5, Fill: [7, [8.5, 11], [13, 15.5]], Outline: [8, [9, 11.5], [12.5, 15]], slash: [[12.5, 8.5], [7.5, 15.5]], rings: [[8, 9.75], [12, 14.25]], r: 1.75 },
      30: { edges: [3, 7], bite: [2, 1.5], tear: 6, Fill: [8.5, [10, 12], [14, 16], [18, 20]], Outline: [9.5, [11.5, 14], [16, 18.5]], slash: [[15.5, 10.5], [9.5, 19.5]], rings: [[10, 12], [15, 18]], r: 2 },
    } as const,
    ({ edges: [x, y], bite: [deep, half], tear, slash, rings, r, ...k }, isFill, n) => {
      const c = n / 2;
      // Starts 3 outside the ticket, so only the pill's inner round end bites into the edge.
      const bite = pill(x - 3, c - half, x + deep, c + half);
      const ticket = soft(cut(box(x, y, n - x, n - y, corner(n)), bite, turn(bite, 180, c, c)));
      const [end, ...dashes] = isFill ? k.Fill : k.Outline;
      const at = n - x - tear;
      // The first and last dash run 1 past the ticket's edges and mirror each other: at 24 in
      // Outline they are 4.5 to 8 and 16 to 19.5.
      const tears = [[y - 1, end], ...dashes, [n - end, n - y + 1]].map(([from = 0, to = 0]) => pill(at - 0.5, from, at + 0.5, to));
      // In Outline the dashes are clipped to the ticket, as their overlong ends would otherwise
      // stick out.
      return solid(isFill, ticket, isFill ? tears : keep(ticket, add(tears)), line(slash), rings.map(([u, v]) => ring(u, v, r)));
    },
  ),

  /**
   * The card lies, then is turned: its middle, length, width and corner; how far before and behind the middle it is
   * perforated across; the piece punched out, by its side, and its upper corner once turned.
   */
  motif(
    'Klippekort',
    {
      18: { card: [8.5, 13.7, 9.5, 1.4], across: [-2.12, 2.12], piece: [4.53, 10, 11.3], line: [3.82, 10, 12.3] },
      24: { card: [11.25, 17.3, 12.3, 1.7], across: [-3.1, 2.6], piece: [5.94, 13, 14.8], line: [5.94, 13, 14.8] },
      30: { card: [14.25, 21.5, 15.1, 2], across: [-3.8, 3.3], piece: [6.65, 16.5, 18.8], line: [6.65, 16.5, 18.8] },
    } as const,
    ({ card: [c, long, wide, r], across: [first, second], ...k }, isFill, n) => {
      const [x0, x1, y0, y1] = [c - long / 2, c + long / 2, c - wide / 2, c + wide / 2];
      const [a, b] = [c + first, c + second];
      const [side, px, py] = isFill ? k.piece : k.line;
      // Turns the wanted corner back by 45 degrees about the middle, so that the final turn puts
      // it at [px, py]. At 24, [13, 14.8] becomes about [15, 12.52].
      const [u, v] = [c + (px - c + py - c) * Math.SQRT1_2, c + (py - c - px + c) * Math.SQRT1_2];
      const piece = box(u, v, u + side, v + side, [0.5, 0.5, r, 0.5]);
      const card = box(x0, y0, x1, y1, r);
      // The quarter that is punched out, taken 1 beyond the card so that no sliver of its edge
      // remains.
      const field = box(b, c, x1 + 1, y1 + 1);
      const along = (x: number, length: number, y: number = c) => pill(x - length / 2, y - 0.5, x + length / 2, y + 0.5);
      const down = (x: number, length: number, y: number = c) => pill(x - 0.5, y - length / 2, x + 0.5, y + length / 2);
      const turned = (...shapes: SkPath[]) => turn(add(shapes), 45, c, c);
      if (isFill) {
        const depth = n === 18 ? 4.4 : 2.4;
        // Centred on the card's edges, so only half the depth cuts in: 1.2 of 2.4.
        const slits = [along(x0, depth), down(a, depth, y0), down(a, depth, y1), down(b, depth, y0)];
        const inside = n === 18 ? [along(b, depth), down(b, depth), along(a, 3), down(a, 3)] : [along(a, 2), down(a, 2), along((x0 + a) / 2 + 0.3, 2.4), along((a + b) / 2, 2.4), down(a, 2.4, (y0 + c) / 2), down(a, 2.4, (y1 + c) / 2), down(b, 2.4, (y0 + c) / 2)];
        // The card is softened before the slits are cut, so they keep their own shape, and the
        // loose piece is added afterwards.
        return turned(cut(soft(cut(card, field), 0.3), slits, inside), piece);
      }
      const [reach, width] = ({ 18: [3.8, 2.4], 24: [4, 3], 30: [4.8, 3.6] } as const)[n as 18];
      const edge = cut(outline(card), box(b, c, x1 + 1, y1 + 1));
      const tick = n / 12;
      // The ticks start outside the card and are clipped to it: at 24 one of 4 about y0 + 0.2
      // leaves 2.2 inside.
      const ticks = [along(x0 + tick / 2, tick + 0.5), down(a, tick * 2, y0 + 0.2), down(b, tick * 2, y0 + 0.2), down(a, tick * 2, y1 - 0.2)].map((one) => keep(one, card));
      // Replaces the edge lost with the quarter, stopping 1.4 short of the cross at b.
      const arm = line([[b, y1 - 0.5], [b, c + width / 2 + 1.4]]);
      const dash = line([[x1 - 0.5, c], [b + reach / 2 + 1.2, c]]);
      const rest = [edge, ...ticks, along(a, reach), down(a, width), down(b, width), arm, outline(piece)];
      return n === 18 ? [turned(along(b, reach), dash), turned(...rest)] : turned(along(b, reach), dash, ...rest);
    },
  ),
];
