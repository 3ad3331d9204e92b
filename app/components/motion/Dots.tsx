import { View } from 'react-native';
import { colors } from '../colors';
import { SIZES } from '../SIZES';

/** Dots that mark the current page of a carousel. */
export const Dots = ({ activeIndex, dotCount }: { activeIndex: number; dotCount: number }) => (
  <View style={{ flexDirection: 'row', justifyContent: 'center', marginBottom: SIZES.SM }}>
    {Array.from({ length: dotCount }, (_, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
        key={index}
        style={{
          width: SIZES.XS,
          height: SIZES.XS,
          borderRadius: SIZES.XS / 2,
          marginHorizontal: 3,
          marginTop: SIZES.XS,
          backgroundColor: index === activeIndex ? colors.darkGrey : colors.blueGrey20,
        }}
      />
    ))}
  </View>
);
