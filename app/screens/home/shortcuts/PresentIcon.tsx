import { Circle, Path, Svg } from 'react-native-svg';

/** The path of a four-pointed star around its centre. */
const sparkle = (x: number, y: number, size: number) => {
  const waist = size / 4;
  return (
    `M${x} ${y - size}L${x + waist} ${y - waist}L${x + size} ${y}L${x + waist} ${y + waist}` +
    `L${x} ${y + size}L${x - waist} ${y + waist}L${x - size} ${y}L${x - waist} ${y - waist}Z`
  );
};

export const PresentIcon = () => (
  <Svg width={44} height={44} viewBox="0 0 44 44" fill="none" aria-hidden>
    <Circle cx={22} cy={22} r={22} fill="#00453E" />
    <Path
      d="M12 20h20v4H12zM14 24v10h16V24M22 20v14M22 20c-2-5-8-6-8-3 0 2 4 3 8 3ZM22 20c2-5 8-6 8-3 0 2-4 3-8 3Z"
      stroke="#FFFFFF"
      strokeWidth={1.8}
      strokeLinejoin="round"
    />
    <Path d={sparkle(34, 13, 4) + sparkle(9, 15, 3) + sparkle(22, 10, 2)} fill="#FFFFFF" />
  </Svg>
);
