import type { Position } from './stops.ts';

/** Encodes a path as a polyline: steps of 1/100000 degree, five bits per character. */
export function encodePolyline(points: readonly Position[]): string {
  let [latitude, longitude, text] = [0, 0, ''];
  const write = (step: number) => {
    let rest = step < 0 ? ~(step << 1) : step << 1;
    for (; rest >= 0x20; rest >>= 5) text += String.fromCharCode((0x20 | (rest & 0x1f)) + 63);
    text += String.fromCharCode(rest + 63);
  };
  for (const point of points) {
    const [y, x] = [Math.round(point.latitude * 1e5), Math.round(point.longitude * 1e5)];
    write(y - latitude);
    write(x - longitude);
    [latitude, longitude] = [y, x];
  }
  return text;
}
