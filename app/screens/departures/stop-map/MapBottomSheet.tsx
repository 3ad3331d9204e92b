import BottomSheet from '@gorhom/bottom-sheet';
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../../../components/colors';
import { SheetHandle } from '../../../components/dialogs/DrawerHandle';
import { useIsScreenReaderEnabled } from '../../../components/screenReaderState';
import { Box } from '../../../design-system/Box';
import { KeyboardFocusListener } from './KeyboardFocusListener';

/** Minimum height of the sheet. */
export const LOWEST = 190;
const HIGHEST = 450;
const SNAP_POINTS = [LOWEST, 300, 350, HIGHEST];

const Handle = () => (
  <Box paddingVertical={1}>
    <SheetHandle />
  </Box>
);

const Background = ({ style }: Pick<ViewProps, 'style'>) => <View style={[style, styles.background]} />;

/** Height of the content that is off-screen while the sheet is at its lowest. */
export const HIDDEN_BELOW_SCREEN = HIGHEST - LOWEST;

/** A sheet over the bottom of the map that the traveller can pull up. Keyboard focus inside it also raises it. */
export function MapBottomSheet({ children }: { children: ReactNode }) {
  const sheet = useRef<ComponentRef<typeof BottomSheet>>(null);
  return (
    <BottomSheet
      ref={sheet}
      snapPoints={SNAP_POINTS}
      // Fully open for screen readers, which can reach rows below the screen but not press them.
      index={useIsScreenReaderEnabled() ? SNAP_POINTS.length - 1 : 0}
      enableDynamicSizing={false}
      // Only the handle moves the sheet, because the content scrolls by itself.
      enableContentPanningGesture={false}
      handleComponent={Handle}
      backgroundComponent={Background}
      // Removes the library's English label and role.
      accessible={false}
      accessibilityLabel={null as never}
      accessibilityRole={null as never}
    >
      <KeyboardFocusListener onKeyboardFocus={() => sheet.current?.expand()}>{children}</KeyboardFocusListener>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: colors.white, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
