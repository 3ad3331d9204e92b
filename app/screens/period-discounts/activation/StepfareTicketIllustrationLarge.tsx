import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

interface StepfareTicketIllustrationLargeProps {
  width: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

const stroke = { strokeWidth: 5.977, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A hand that holds a ticket, and beside it a rosette with a per cent sign. */
export const StepfareTicketIllustrationLarge = ({ width, style }: StepfareTicketIllustrationLargeProps) => (
  <View style={[{ width, aspectRatio: 157 / 178, alignSelf: 'center' }, style]} aria-hidden>
    <Svg width="100%" height="100%" viewBox="0 0 157 178" fill="none">
      <Path
        d="M24 12h62a6 6 0 0 1 6 6v34a9 9 0 0 0 0 18v46a6 6 0 0 1-6 6H24a6 6 0 0 1-6-6V70a9 9 0 0 0 0-18V18a6 6 0 0 1 6-6z"
        fill="#EBEBEC"
        stroke="#00685E"
        {...stroke}
      />
      <Path d="M34 32h26M34 92h40M34 106h24" stroke="#00685E" {...stroke} />
      <Path
        d="M12 174v-30c0-14 8-22 20-30l22-15c9-6 18 5 10 12l-16 14h44c11 0 11 15 0 15H78c10 1 9 14 0 14h-9c8 2 6 12-2 12H54c-8 0-12 3-15 8"
        fill="#E5D6CC"
        stroke="#FF8264"
        {...stroke}
      />
      <Path
        d="M118 30c5-6 13-3 14 4 7-2 13 4 10 11 7 2 9 10 4 15 5 5 3 13-4 15 3 7-3 13-10 11-1 7-9 10-14 4-5 6-13 3-14-4-7 2-13-4-10-11-7-2-9-10-4-15-5-5-3-13 4-15-3-7 3-13 10-11 1-7 9-10 14-4z"
        fill="#EBEBEC"
        stroke="#325D93"
        {...stroke}
        strokeWidth={5.578}
      />
      <Path d="M128 49l-20 22" stroke="#325D93" {...stroke} />
      <Circle cx={109} cy={51} r={4} fill="#325D93" />
      <Circle cx={127} cy={69} r={4} fill="#325D93" />
    </Svg>
  </View>
);
