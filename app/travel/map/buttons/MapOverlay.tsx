import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isNotchPhone } from '../../../core/device/device';

const EDGE = 18;

/** Places buttons over a map at its left and right edges. The map between them still takes touches. */
export function MapOverlay({ children }: { children: ReactNode }) {
  const { top, left, right } = useSafeAreaInsets();
  return (
    <View
      style={[
        StyleSheet.absoluteFill,
        styles.row,
        { paddingTop: Math.max(isNotchPhone() ? 48 : 32, top), paddingLeft: EDGE + left, paddingRight: EDGE + right },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    zIndex: 100,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    paddingBottom: 32,
    pointerEvents: 'box-none',
  },
});
