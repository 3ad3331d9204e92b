import { View } from 'react-native';
import { colors } from '../../../components/colors';
import { Text } from '../../../design-system/Text';

interface LegIndexIndicatorProps {
  length: number;
  /** Index of the current page; fractional while swiping. */
  activeLegIndex: number;
}

/** Dots that show which part of the journey is visible. */
export const LegIndexIndicator = ({ length, activeLegIndex }: LegIndexIndicatorProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center' }}>
    <View style={{ flex: 1, flexDirection: 'row', justifyContent: 'center', paddingLeft: 80 }}>
      {Array.from({ length }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          key={index}
          style={{
            width: 10,
            height: 10,
            marginRight: 10,
            borderRadius: 5,
            borderWidth: 1,
            borderColor: colors.blueGrey80,
            backgroundColor: Math.abs(index - activeLegIndex) < 0.01 ? colors.blueGrey80 : colors.white,
          }}
        />
      ))}
    </View>
    <Text variant="md" color="dimGrey" textAlign="right" style={{ minWidth: 70, marginRight: 10 }}>
      {`${Math.round(activeLegIndex) + 1} / ${length}`}
    </Text>
  </View>
);
