import { Circle, Line, Path, Svg } from 'react-native-svg';

const POSITIONS = [7.5, 64.5, 122.5];
const MIDDLE = 7.5;
const GREY = '#E0E0E0';
const GREEN = '#008A6F';

export const NewProfileStep1 = () => <Steps current={0} width={126} />;
export const NewProfileStep2 = () => <Steps current={1} width={126} />;
export const NewProfileStep3 = () => <Steps current={2} width={130} />;

const Steps = ({ current, width }: { current: number; width: number }) => (
  <Svg width={width} height={15} viewBox={`0 0 ${width} 15`}>
    <Line x1={8} y1={MIDDLE} x2={POSITIONS[2]} y2={MIDDLE} stroke={GREY} />
    {POSITIONS.map((x, step) =>
      step > current ? (
        <Circle key={x} cx={x} cy={MIDDLE} r={3.3} fill={GREY} />
      ) : (
        <ReachedStep key={x} x={x} isCompleted={step < current} />
      ),
    )}
  </Svg>
);

const ReachedStep = ({ x, isCompleted }: { x: number; isCompleted: boolean }) => (
  <>
    <Circle cx={x} cy={MIDDLE} r={7} fill="white" stroke={GREEN} />
    {isCompleted ? (
      <Path
        d={`M${x - 3} ${MIDDLE}l3 3 7-9`}
        fill="none"
        stroke="#00997B"
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ) : (
      <Circle cx={x} cy={MIDDLE} r={2.9} fill={GREEN} />
    )}
  </>
);
