/*
 * Turns a path's commands into short SVG path data. `toPathData` walks through them while keeping
 * the current point, scales them back to canvas units and tries to read each quadratic or conic as
 * part of a circle. Matching neighbours gather in one pending arc, which is written once something
 * else follows; the rest goes through `writeCommand`. For the non-zero rule, `wind` first sets the
 * direction of the loops.
 */
import type { Command, SkPath } from './pathKit.ts';
import { SCALE } from './shapes.ts';

/**
 * Drops trailing zeros and the zero before the point: 0.5 becomes `.5` and -0.25 becomes `-.25`.
 */
const num = (value: number) => String(+value.toFixed(2)).replace(/^(-?)0\./, '$1.');
/**
 * A minus sign separates numbers by itself, so 1.5 and -2 after `M` give `M1.5-2`.
 */
const write = (letter: string, ...numbers: number[]) =>
  letter + numbers.map(num).reduce((text, value) => text + (text && !value.startsWith('-') ? ' ' : '') + value, '');

interface Arc {
  r: number;
  angle: number;
  sweep: 0 | 1;
  cx: number;
  cy: number;
}

/** The circle that a curve with one control point follows from (x, y); null if it follows none. */
function findCircle(x: number, y: number, [px = 0, py = 0, ex = 0, ey = 0, weight]: number[]): Arc | null {
  const [ax, ay, bx, by] = [px - x, py - y, ex - px, ey - py];
  const [la, lb] = [Math.hypot(ax, ay), Math.hypot(bx, by)];
  const turned = Math.atan2(ax * by - ay * bx, ax * bx + ay * by);
  const angle = Math.abs(turned);
  if (Math.abs(la - lb) > 0.02 * (la + lb) + 0.002 || angle < 0.01) return null;
  // A conic is circular only if its weight is the cosine of half the turn, about 0.707 for 90
  // degrees. A quadratic has no weight and is close to a circle only for small turns.
  if (weight === undefined ? angle > 1.2 : Math.abs(weight - Math.cos(angle / 2)) > 0.01) return null;
  // From (0, 0) by (1, 0) to (1, 1) the turn is 90 degrees, so the radius is 1 / tan 45° = 1 and
  // the centre (0, 1).
  const r = la / Math.tan(angle / 2);
  const sign = Math.sign(turned);
  return { r, angle, sweep: sign > 0 ? 1 : 0, cx: x - (sign * ay * r) / la, cy: y + (sign * ax * r) / la };
}

/**
 * A conic ends with its weight, so its end point isn't in the last two numbers. Close commands
 * have no point and must not get here.
 */
const endOf = (command: Command) => (command[0] === 3 ? command.slice(3, 5) : command.slice(-2));

/** Makes every hole run in the opposite direction to the edge around it, as the non-zero rule requires. */
function wind(commands: Command[]): Command[] {
  const loops: Command[][] = [];
  for (const command of commands) {
    if (command[0] === 0) loops.push([command]);
    else if (command[0] !== 5) loops.at(-1)?.push(command);
  }
  const rims = loops.map((loop) =>
    loop.flatMap((command) => ((command[0] ?? 0) > 1 ? [command.slice(1, 3), endOf(command)] : [endOf(command)])),
  );
  const each = (rim: number[][], f: (a: number[], b: number[]) => number) =>
    rim.reduce((sum, a, index) => sum + f(a, rim[(index + 1) % rim.length] as number[]), 0);
  const isWithin = ([x = 0, y = 0]: number[], rim: number[][]) =>
    each(rim, ([ax = 0, ay = 0], [bx = 0, by = 0]) =>
      ay > y !== by > y && x < ax + ((y - ay) * (bx - ax)) / (by - ay) ? 1 : 0,
    ) % 2;
  return loops.flatMap((loop, index) => {
    const start = endOf(loop[0] as Command);
    // A loop that starts within an odd number of others is a hole.
    const isHole = rims.filter((rim, other) => other !== index && isWithin(start, rim)).length % 2 === 1;
    const turns = each(rims[index] as number[][], ([ax = 0, ay = 0], [bx = 0, by = 0]) => ax * by - ay * bx);
    if (turns > 0 === !isHole) return [...loop, [5]];
    const back = loop.slice(1).map((command, step) => {
      const to = endOf(loop[step] as Command);
      if (command[0] === 1) return [1, ...to];
      if (command[0] === 4) return [4, ...command.slice(3, 5), ...command.slice(1, 3), ...to];
      return [command[0] as number, ...command.slice(1, 3), ...to, ...command.slice(5)];
    });
    // Each reversed command ends where its predecessor did: a, b, c becomes c, b, a. Cubics also
    // swap their control points.
    return [[0, ...endOf(loop.at(-1) as Command)], ...back.reverse(), [5]];
  });
}

/** Converts a shape to path data: lines, circular arcs and curves, rounded to a hundredth of a unit. */
export function toPathData(shape: SkPath, isNonZero = false): string {
  const out: string[] = [];
  let [x, y] = [0, 0];
  let run = null as Arc | null;
  const flush = () => {
    if (run) {
      // Rounded down: renderers widen a radius that is too small, but one too large would turn a circle into a lens.
      const r = num(run.angle > 3 ? Math.floor(run.r * 100 + 0.01) / 100 : run.r);
      out.push(`A${r} ${r} 0 0 ${run.sweep} ${write('', x, y)}`);
    }
    run = null;
  };
  for (const [verb = 0, ...raw] of isNonZero ? wind(shape.toCmds()) : shape.toCmds()) {
    const p = raw.map((value, index) => (verb === 3 && index === 4 ? value : value / SCALE));
    const [ex = x, ey = y] = verb === 5 ? [] : endOf([verb, ...p]);
    // The current point stays put when a tiny step is skipped, so the next command bridges it and
    // errors don't add up.
    if (verb && verb < 5 && Math.hypot(ex - x, ey - y) < 0.006) continue;
    const arc = verb === 2 || verb === 3 ? findCircle(x, y, p) : null;
    if (arc) {
      if (run && continues(run, arc)) {
        run = { ...run, angle: run.angle + arc.angle };
      } else {
        flush();
        run = arc;
      }
    } else {
      flush();
      out.push(writeCommand(verb, p, [x, y], [ex, ey]));
    }
    [x, y] = [ex, ey];
  }
  flush();
  return out.join('');
}

/**
 * Stops at half a circle, because the arcs are written with the large-arc flag at 0.
 */
const continues = (run: Arc, arc: Arc) =>
  run.sweep === arc.sweep &&
  run.angle + arc.angle < Math.PI + 0.01 &&
  Math.hypot(run.r - arc.r, run.cx - arc.cx, run.cy - arc.cy) < Math.max(0.03, 0.01 * arc.r);

function writeCommand(verb: number, p: number[], [x, y]: [number, number], [ex, ey]: [number, number]): string {
  if (verb === 0) return write('M', ex, ey);
  if (verb === 5) return 'Z';
  if (verb === 1) {
    if (Math.abs(ex - x) < 0.004) return write('V', ey);
    return Math.abs(ey - y) < 0.004 ? write('H', ex) : write('L', ex, ey);
  }
  if (verb !== 3) return write(verb === 2 ? 'Q' : 'C', ...p);
  const [px = 0, py = 0, , , weight = 0] = p; // an elliptical arc, as a cubic curve
  // A weight of 0.707 gives 0.552, the usual factor for a quarter circle.
  const k = (4 * weight) / (3 * (1 + weight));
  return write('C', x + k * (px - x), y + k * (py - y), ex + k * (px - ex), ey + k * (py - ey), ex, ey);
}
