import { useEffect, useRef } from 'react';
import { journeyLine, LINE_DELAY } from './journeyLine';
import { journeyColors, lineLength } from './journeyRoute';

/** The finished part of a progress line. Grows to its value, from 0 to 100. */
export function GrowingLine({ value, duration }: { value: number; duration: number }) {
  const line = useRef<SVGPathElement>(null);
  useEffect(() => {
    // With dash and gap as long as the line, an offset of -x hides its first x units.
    const growth = line.current?.animate(
      { strokeDashoffset: [-lineLength, ((value - 100) / 100) * lineLength] },
      { delay: LINE_DELAY, duration, easing: 'ease-in-out', fill: 'both' },
    );
    return () => growth?.cancel();
  }, [value, duration]);
  return <path ref={line} {...journeyLine} stroke={journeyColors.train} strokeDasharray={lineLength} />;
}
