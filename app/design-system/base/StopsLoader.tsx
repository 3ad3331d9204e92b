import { Box } from '../Box';
import { LoopAnimation } from './LoopAnimation';

/** Colour values of the three stops. */
export type StopColors = readonly [string, string, string];

const DURATION = 1200;
const dim = { opacity: 0.45, transform: [{ scale: 0.72 }] };
const lit = { opacity: 1, transform: [{ scale: 1 }] };

/** Keyframes per stop: they light up one after the other. */
const keyframesOfStops = [0, 1, 2].map((stop) => {
  const start = 10 + stop * 18;
  return { '0%': dim, [`${start}%`]: dim, [`${start + 16}%`]: lit, [`${start + 44}%`]: dim, '100%': dim };
});

/** Three stops that light up in turn. Their size follows the height of the container. */
export const StopsLoader = ({ colors }: { colors: StopColors }) => (
  <Box height="100%" flexDirection="row" alignItems="center" justifyContent="center" style={{ aspectRatio: 5 / 3 }}>
    {keyframesOfStops.map((keyframes, stop) => (
      <LoopAnimation
        // biome-ignore lint/suspicious/noArrayIndexKey: the stops are always the same three
        key={stop}
        keyframes={keyframes}
        duration={DURATION}
        easing="ease-in-out"
        style={{
          width: '20%',
          aspectRatio: 1,
          marginHorizontal: '5%',
          borderRadius: 99,
          backgroundColor: colors[stop],
        }}
      />
    ))}
  </Box>
);
