import BottomSheet from '@gorhom/bottom-sheet';
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../../../components/colors';
import { SheetHandle } from '../../../components/dialogs/DrawerHandle';
import { useIsScreenReaderEnabled } from '../../../components/screenReaderState';
import { Box } from '../../../design-system/Box';
import { KeyboardReach } from './KeyboardReach';

/** How much of the screen the sheet always covers. */
export const LOWEST = 190;
const HIGHEST = 450;
const SNAP_POINTS = [LOWEST, 300, 350, HIGHEST];

const Handle = () => (
  <Box paddingVertical={1}>
    <SheetHandle />
  </Box>
);

const Background = ({ style }: Pick<ViewProps, 'style'>) => <View style={[style, styles.background]} />;

/** What of the sheet's content lies below the screen while the sheet is at its lowest. */
export const HIDDEN_BELOW_SCREEN = HIGHEST - LOWEST;

/** A sheet over the lower part of the map, as high as the traveller pulls it. Whoever goes through it by keyboard raises it. */
export function MapBottomSheet({ children }: { children: ReactNode }) {
  const sheet = useRef<ComponentRef<typeof BottomSheet>>(null);
  return (
    <BottomSheet
      ref={sheet}
      snapPoints={SNAP_POINTS}
      // Of a low sheet, screen readers go to rows below the screen, too, where no press reaches them.
      index={useIsScreenReaderEnabled() ? SNAP_POINTS.length - 1 : 0}
      enableDynamicSizing={false}
      // The list in it scrolls by itself; the handle moves the sheet.
      enableContentPanningGesture={false}
      handleComponent={Handle}
      backgroundComponent={Background}
      // A group of its own, without the package's English name and role.
      accessible={false}
      accessibilityLabel={null as never}
      accessibilityRole={null as never}
    >
      <KeyboardReach onReach={() => sheet.current?.expand()}>{children}</KeyboardReach>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: colors.white, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
